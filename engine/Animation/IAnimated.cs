namespace Tovana.Engine;

/// <summary>Something that plays animations: it moves on before all updates.</summary>
internal interface IAnimated
{
    void Advance(float seconds);

    /// <summary>Shows what was set or woken since.</summary>
    void Arrange() { }
}
