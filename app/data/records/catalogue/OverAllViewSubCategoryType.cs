namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The parts of mathematics.</summary>
public enum OverAllViewSubCategoryType
{
    Measure,
    Number,
    Operation,
    Shape,
}
