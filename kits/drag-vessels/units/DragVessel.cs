namespace Tovana.Modules.Common.Holvan;

/// <summary>Takes the units that are let go over it, by their tags and as long as there is room.</summary>
public sealed class DragVessel : IEventGameSubCtrl, IPointerDown, IPointerExit, IDrop
{
    /// <summary>Whether it sends what it takes home again, and leaves it to others to show what happens.</summary>
    public bool AnimatedVessle = true;

    public DropInTagsRuleItems dropInTagsRule;

    /// <summary>The tags that it takes, that it doesn't take, and that it doesn't give away again.</summary>
    public List<string> dropInEnabledTags = [], dropInDisabledTags = [], dragOutDisabledTags = [];

    /// <summary>0 for any number.</summary>
    public int maxNumberOfUnits = 4;

    public DefaultDropPositionItems defaultDropPosition = DefaultDropPositionItems.dropInAtLastPosition;
    public int defaultDropPositionIndex;
    public DropOverUnitItems dropOverUnit;

    /// <summary>Which of the tags count.</summary>
    public enum DropInTagsRuleItems
    {
        dropInOnlyEnabledTags,
        doNotDropInDisabledTags,
    }

    /// <summary>Where a unit comes to lie.</summary>
    public enum DefaultDropPositionItems
    {
        dropInAtFirstPosition,
        dropInAtLastPosition,
        dropInAtIndex,
    }

    /// <summary>Where a unit comes to lie that is let go over another one.</summary>
    public enum DropOverUnitItems
    {
        none,
        dropInBefore,
        dropInAfter,
        dropInOnGhostPosition,
        switchUnitsPositions,
    }

    public int ChildUnitCount => Node.Children.Count(static child => child.IsActive && child.Get<DragUnit>() is not null);

    public bool HasEnoughSpots => maxNumberOfUnits < 1 || ChildUnitCount < maxNumberOfUnits;

    private DragCanvas Canvas => Node.FindAbove<DragCanvas>()!;

    public bool CanTagDropIn(DragUnit unit) =>
        dropInTagsRule == DropInTagsRuleItems.dropInOnlyEnabledTags ? dropInEnabledTags.Contains(unit.tag) : !dropInDisabledTags.Contains(unit.tag);

    public void OnPointerDown(PointerEvent pointer)
    {
        if (Canvas.SelectedUnits is [var first, ..])
            invoke(RSMsg.VClick, first.orderIndex);
    }

    public void OnPointerExit(PointerEvent pointer)
    {
        foreach (var unit in Canvas.Dragged)
            unit.HideGhost();
    }

    public void OnDrop(PointerEvent pointer)
    {
        foreach (var unit in Canvas.Dragged)
        {
            unit.WasDroppedOnVoid = false;
            if (!Take(unit))
                unit.ReturnUnitToLastPosition();
        }
    }

    private bool Take(DragUnit unit)
    {
        if (!CanTagDropIn(unit))
            return false;
        if (dropOverUnit == DropOverUnitItems.switchUnitsPositions && unit.UnitUnderPointer is { } other)
            return Switch(unit, other);
        if (!HasEnoughSpots)
            return false;
        if (dropOverUnit != DropOverUnitItems.none && unit.UnitUnderPointer is not null)
            unit.PutInto(Node, IndexOver(unit));
        else if (AnimatedVessle)
            unit.ReturnUnitToLastPosition(failMessage: false);
        else
            unit.PutInto(Node, defaultDropPosition switch
            {
                DefaultDropPositionItems.dropInAtFirstPosition => 0,
                DefaultDropPositionItems.dropInAtLastPosition => -1,
                _ => defaultDropPositionIndex,
            });
        return true;
    }

    private int IndexOver(DragUnit unit) => dropOverUnit switch
    {
        DropOverUnitItems.dropInBefore => unit.IndexOfUnitUnderPointer,
        DropOverUnitItems.dropInAfter => unit.IndexOfUnitUnderPointer + 1,
        _ => unit.GhostIndex + 1,
    };

    /// <summary>Each goes to where the other one was, unless the vessel there doesn't take it.</summary>
    private static bool Switch(DragUnit unitIn, DragUnit unitOut)
    {
        if (unitIn.StartParent?.Get<DragVessel>() is { } vessel && !vessel.CanTagDropIn(unitOut))
            return false;
        var (parent, index, place) = (unitOut.Node.Parent, unitOut.Node.SiblingIndex, unitOut.Node.Position);
        unitOut.PutInto(unitIn.StartParent, unitIn.StartIndexInParent);
        unitOut.Node.Position = unitIn.StartUnitPosition;
        unitIn.PutInto(parent, index);
        unitIn.Node.Position = place;
        return true;
    }
}
