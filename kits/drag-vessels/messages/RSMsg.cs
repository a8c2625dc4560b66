namespace Tovana.Modules.Common.Holvan;

/// <summary>What units and vessels tell. A unit's order comes with it.</summary>
public static class RSMsg
{
    /// <summary>A unit was touched that can't be chosen, or a vessel while a unit is.</summary>
    public const string VClick = "VeeslClick";

    public const string DStart = "DragStart";

    /// <summary>A vessel has taken a unit.</summary>
    public const string DEnd = "DragEndSuccess";

    /// <summary>A unit has gone home.</summary>
    public const string DFail = "DragEndFail";
}
