namespace Tovana.Common.Script.BaseFramework.Etc.SortingLayer;

/// <summary>The point of a thing that its rank comes from.</summary>
public enum SortingOrigin
{
    Pivot,
    Bottom,
    Top,
    Left,
    Right,
}
