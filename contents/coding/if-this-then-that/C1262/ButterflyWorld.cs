namespace Tovana.Contents.Coding.C1262;

/// <summary>Butterflies come from below and flutter about until somebody tickles them.</summary>
public sealed class ButterflyWorld : ToyWorld
{
    private const float Size = 170, ComeSeconds = 4, LeaveSeconds = 3, Near = 0.77f;

    /// <summary>They don't hold still.</summary>
    protected override float TouchSize => 240;

    /// <summary>They flutter above their place.</summary>
    protected override Vector2 TouchMiddle => new(0, 180);

    /// <summary>Until somebody tickles it.</summary>
    protected override float Stays => float.PositiveInfinity;

    protected override Node Make()
    {
        var butterfly = Node.Figure(Animals.Get("purple butterfly"), new(Game.Random.Range(-HalfWidth, HalfWidth), -HalfHeight - Size), order: ThingOrder, height: Size);
        butterfly.State.Set(0, "fly", loop: true);
        Fly(butterfly.Node, new(Game.Random.Range(-HalfWidth, HalfWidth) * Near, Game.Random.Range(-HalfHeight, HalfHeight - Size) * Near), ComeSeconds);
        return butterfly.Node;
    }

    protected override void Answer(Node toy)
    {
        SoundLoader.PlaySfxFromKey(C1262_SoundKey.c1262_butterfly_comic);
        Leave(toy);
    }

    private static Tween Fly(Node butterfly, Vector2 to, float seconds)
    {
        butterfly.LocalScale = butterfly.LocalScale with { X = to.X < butterfly.LocalPosition.X ? -1 : 1 };
        return butterfly.MoveLocalTo(to, seconds);
    }

    /// <summary>Away to one of the corners.</summary>
    private void Leave(Node butterfly)
    {
        Forget(butterfly);
        Game.Tweens.Kill(butterfly);
        Vector2 corner = new(HalfWidth + (2 * Size), HalfHeight + Size);
        Fly(butterfly, corner * new Vector2(Game.Random.Pick([-1, 1]), Game.Random.Pick([-1, 1])), LeaveSeconds).OnComplete(butterfly.Destroy);
    }
}
