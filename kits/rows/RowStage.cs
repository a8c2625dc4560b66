using Tovana.VaskLab;

namespace Tovana.Modules.Rows;

/// <summary>A stage in which a <see cref="PatternRow"/> has gaps, and the child carries the missing pieces there.</summary>
public abstract class RowStage<TShare> : VaskStageBase<TShare> where TShare : class
{
    private const float FadeSeconds = 0.5f;

    public PatternRow row = null!;

    protected override void OnCreate()
    {
        places = row.Places;
        base.OnCreate();
    }

    /// <summary>Where a right piece has come to lie.</summary>
    protected static Vector3 PlaceOf(Node choice) => choice.Get<RowPiece>()!.Place!.Node.Position;

    /// <summary>Lets the pieces go that nobody needs.</summary>
    protected void HideRest()
    {
        foreach (var piece in choices.Where(static choice => choice.Get<RowPiece>()!.Place is null))
            piece.ExFadeActive(false, FadeSeconds);
    }
}
