namespace Tovana.Contents.Coding.C0762;

/// <summary>Something to wear that hangs below the printer. Each work changes what it looks like, also a wrong one.</summary>
public sealed class C0762TargetObject : Component
{
    private const float GoneSeconds = 0.5f, GrowSeconds = 1;

    /// <summary>What it looks like at first.</summary>
    public ETargetStatus initStatus;

    /// <summary>Each lies over those before it.</summary>
    public IReadOnlyDictionary<ETargetStatus, SideFill> looks = new Dictionary<ETargetStatus, SideFill>();

    public ETargetStatus CurrentStatus { get; private set; }

    /// <summary>Where it hangs, in the world.</summary>
    public Rect Area => looks[ETargetStatus.None].Bounds;

    /// <summary>As it was at first.</summary>
    public void OnReset()
    {
        CurrentStatus = initStatus;
        foreach (var (status, look) in looks)
            look.Share = status == initStatus ? 1 : 0;
    }

    /// <summary>The work begins: what appears now?</summary>
    public SideFill OnReaction(EPrinterAction action)
    {
        CurrentStatus = (action, CurrentStatus) switch
        {
            (EPrinterAction.Dye, ETargetStatus.None) => ETargetStatus.Dye,
            (EPrinterAction.Dye, ETargetStatus.Dye) => ETargetStatus.DyeOnDyed,
            (EPrinterAction.Dye, _) => ETargetStatus.DyeOnPrinting,
            (_, ETargetStatus.None) => ETargetStatus.PrintOnEmpty,
            (_, ETargetStatus.Dye) => ETargetStatus.Print,
            _ => ETargetStatus.PrintOnPrinting,
        };
        return looks[CurrentStatus];
    }

    /// <summary>It goes up in smoke, and a new one comes.</summary>
    public async Task OnFailedAsync(ParticleSystem smoke, CancellationToken token)
    {
        SoundLoader.PlayFromKey(C0762_SoundKey.C0762Boom);
        smoke.PlayOnce(Node.Position);
        Node.IsSwitchedOn = false;
        OnReset();
        await Wait.Seconds(GoneSeconds, token);
        Node.IsSwitchedOn = true;
        await Node.PopUp(GrowSeconds).Finished(token);
    }

    protected override void OnCreate() => OnReset();
}
