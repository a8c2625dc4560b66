namespace Tovana.Common.Script.BaseFramework.Etc.SortingLayer;

/// <summary>The direction that a thing's rank comes from.</summary>
public enum SortingAxis
{
    X,
    Y,
}
