namespace Tovana.Contents.Exp.E0461;

/// <summary>A bucket that hangs from a beam, until somebody touches it, or pulls it down. On the ground it answers no more.</summary>
public sealed class E0461_Bucket : E0461_InteractionObject
{
    private const float FallSeconds = 0.45f, HopHeight = 50, HopSeconds = 0.4f, Swing = 4, SwingSpeed = 1.6f;

    public Node rope = null!;

    /// <summary>Where it comes to stand.</summary>
    public Vector2 ground;

    /// <summary>Told when it falls, whoever has pulled it down.</summary>
    public event Action? Fell;

    public bool IsPullDown { get; private set; }

    public override async Task React(CancellationToken token)
    {
        if (IsPullDown)
            return;
        PullDown();
        await Wait.Seconds(FallSeconds + HopSeconds, token);
    }

    public void PullDown()
    {
        if (IsPullDown)
            return;
        IsPullDown = true;
        Fell?.Invoke();
        rope.ExFadeActive(false, 0.2f);
        SoundLoader.PlaySfxFromKey(E0461_SoundKey.e0162_08_pop);
        Fall().Forget();
    }

    /// <summary>As long as it hangs it swings a little.</summary>
    protected override void OnUpdate()
    {
        if (!IsPullDown)
            Node.LocalAngles = new(0, 0, Swing * MathF.Sin((float)Game.Clock.Time * SwingSpeed));
    }

    private async Task Fall()
    {
        Node.TurnLocalTo(-360, FallSeconds + HopSeconds);
        await Node.MoveLocalTo(ground, FallSeconds).Ease(Ease.InQuad).Finished(Lifetime.Token);
        SoundLoader.PlaySfxFromKey(E0461_SoundKey.Rattle);
        await Node.JumpTo(Node.Position, HopHeight, HopSeconds).Finished(Lifetime.Token);
    }
}
