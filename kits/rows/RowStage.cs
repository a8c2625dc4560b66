namespace Tovana.Modules.Rows;

/// <summary>A stage in which a <see cref="PatternRow"/> has gaps, and the child carries the missing pieces there.</summary>
public abstract class RowStage<TShare> : VaskStageBase<TShare> where TShare : class
{
    public PatternRow row = null!;

    protected override void OnCreate()
    {
        places = row.Places;
        // With several gaps a tap doesn't say which one is meant.
        isOnlyCarried = places.Count > 1;
        base.OnCreate();
    }

    /// <summary>Where a right piece has come to lie.</summary>
    protected static Vector3 PlaceOf(Node choice) => choice.Get<RowPiece>()!.Place!.Node.Position;
}
