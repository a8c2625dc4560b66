namespace Tovana.Contents.Exp.E0962.Scripts;

/// <summary>A piece of fuel. Wherever the child lets go of it, it comes into the farmer's hands first: only a grown-up reaches into the fire.</summary>
public sealed class StoveFuel : LoosePiece
{
    /// <summary>How long it is on its way: to her, in her hands, and into the stove.</summary>
    public const float Seconds = ComeSeconds + HeldSeconds + FlySeconds;

    private const float ComeSeconds = 0.3f, HeldSeconds = 0.35f, FlySeconds = 0.35f;

    protected override Tween Enter(DropPlace place, Vector3 spot)
    {
        var (start, hands) = (Node.Position, place.Aim!.Position);
        return Tween.Between(0, Seconds, Seconds, time => Node.Position = time < ComeSeconds
            ? Vector3.Lerp(start, hands, time / ComeSeconds)
            : Vector3.Lerp(hands, place.Node.ToWorld(spot), MathF.Max(0, time - ComeSeconds - HeldSeconds) / FlySeconds)).On(Node);
    }
}
