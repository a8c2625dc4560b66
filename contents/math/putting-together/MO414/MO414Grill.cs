namespace Tovana.Contents.Math.MO414;

/// <summary>A grill with up to three slices of one kind.</summary>
public sealed class MO414Grill : Component
{
    private const float Seconds = 1;

    private static readonly (Vector2 At, float Size)[][] s_places =
    [
        [],
        [(new(0, 30), 1)],
        [(new(-150, 30), 0.85f), (new(150, 30), 0.85f)],
        [(new(0, 165), 0.75f), (new(-150, -105), 0.75f), (new(150, -105), 0.75f)],
    ];

    /// <summary>What still lies on it.</summary>
    public List<MO414Toast> toasts = [];

    /// <summary>Shown when all is eaten.</summary>
    public Node nothing = null!;

    public MO414Toast? Selected => toasts.Find(static toast => toast.IsSelected);

    /// <summary>Whoever is left gets more room.</summary>
    public void Refresh(bool instantly)
    {
        foreach (var (toast, (at, size)) in toasts.Zip(s_places[toasts.Count]))
            if (instantly)
                (toast.Place.LocalPosition, toast.Place.LocalScale) = (new(at, 0), new(size));
            else
            {
                toast.Place.MoveLocalTo(new Vector3(at, 0), Seconds).Ease(Ease.InOutQuad);
                toast.Place.ScaleTo(size, Seconds).Ease(Ease.InOutQuad);
            }
    }

    protected override void OnCreate()
    {
        nothing.IsSwitchedOn = false;
        Refresh(instantly: true);
    }
}
