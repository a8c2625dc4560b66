namespace Tovana.Engine;

/// <summary>Something with a rectangle on a canvas, which can be put into its place.</summary>
public interface IUiPart
{
    UiRect Rect { get; }
}
