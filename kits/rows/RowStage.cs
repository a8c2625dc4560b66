namespace Tovana.Modules.Rows;

/// <summary>A stage in which a <see cref="PatternRow"/> has gaps, and the child carries the missing pieces there.</summary>
public abstract class RowStage<TShare> : VaskStageBase<TShare> where TShare : class
{
    public PatternRow row = null!;

    /// <summary>The key of what whoever takes <see cref="Shown"/> for a choice hears.</summary>
    protected virtual string InRow => "";

    /// <summary>What is there from the beginning, and shows how the row goes.</summary>
    protected virtual IEnumerable<Node> Shown => row.Things.Except(row.Marks);

    /// <summary>From there on a piece gets smaller, too.</summary>
    protected override float NearPlace => RowPiece.Near;

    protected RowStage() => isOnlyCarried = true;

    protected override void OnCreate()
    {
        places = row.Places;
        base.OnCreate();
        if (InRow.Length > 0)
            foreach (var thing in Shown)
                OnlyShown.Add(thing, InRow);
    }

    /// <summary>Where a right piece has come to lie.</summary>
    protected static Vector3 PlaceOf(Node choice) => choice.Get<RowPiece>()!.Place!.Node.Position;
}
