namespace Tovana.Engine;

/// <summary>Something with a colour that multiplies what it shows.</summary>
public interface IColored
{
    Color Color { get; set; }
}
