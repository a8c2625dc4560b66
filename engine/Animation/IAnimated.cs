namespace Tovana.Engine;

/// <summary>Something that plays animations: it moves on before all updates.</summary>
internal interface IAnimated
{
    void Advance(float seconds);

    /// <summary>Whether it goes on while the game is paused.</summary>
    bool IsUnscaled => false;

    /// <summary>Shows what was set or woken since.</summary>
    void Arrange() { }
}
