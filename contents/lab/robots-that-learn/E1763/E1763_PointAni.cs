namespace Tovana.Contents.Exp.E1763;

/// <summary>A small whale shark on the map that bobs up and down.</summary>
public sealed class E1763_PointAni : Component
{
    private const float Height = 58;

    /// <summary>Between these it bobs, and so long each way takes.</summary>
    public Vector2 FromPos, ToPos;
    public float Time;

    public static E1763_PointAni Add(Node map, string kind, Vector2 at)
    {
        var point = map.Picture(Animals.Get(kind).ToPicture("swim"), at, Height, order: 10).Node;
        point.IsSwitchedOn = false;
        return point.Add<E1763_PointAni>(own => (own.FromPos, own.ToPos, own.Time) = (at, at + new Vector2(0, 14), 0.8f));
    }

    public void StartTween()
    {
        Node.IsSwitchedOn = true;
        Node.PopUp();
        Bob().Forget();
    }

    private async Task Bob()
    {
        for (var goesUp = true; !await Node.MoveLocalTo(goesUp ? ToPos : FromPos, Time).Ease(Ease.InOutSine).Finished(Lifetime.Token).Quietly(); goesUp = !goesUp)
        {
        }
    }
}
