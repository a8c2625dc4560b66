namespace Tovana.Contents.Logic.LR604;

/// <summary>Somebody who is tired, and goes home to sleep. How to get there is each one's own way.</summary>
public abstract class LR604_CharacterAniGrop : Component
{
    protected const float WaySeconds = 2;

    private const float YawnSeconds = 1.4f, BubbleSeconds = 0.5f, BubbleGoesSeconds = 0.3f;

    private Node? _snore;
    private ParticleSystem _zzz = null!;

    public SkeletonRenderer CharacterAni { get; private set; } = null!;

    /// <summary>What those say who can talk: that it is time to sleep. It is out of sight until they are awake.</summary>
    public Node? Bubble { get; set; }

    /// <summary>Where it sleeps.</summary>
    public Vector3 HomeInPosition { get; set; }

    /// <summary>Yawns once, and looks about.</summary>
    public async Task Yawn()
    {
        SoundLoader.PlaySfxFromKey(LR604_SoundKey.kr_l_char_20);
        CharacterAni.State.PlayOnce("yawn", then: "curious");
        await Wait.Seconds(YawnSeconds, Lifetime.Token);
    }

    /// <summary>Yawns, and tells that it is sleepy.</summary>
    public async Task Wake()
    {
        await Yawn();
        if (Bubble is null)
            return;
        SoundLoader.PlaySfxFromKey(LR604_SoundKey.mn401_03_number);
        await Bubble.PopUp(BubbleSeconds).Finished(Lifetime.Token);
    }

    /// <summary>It sees its home.</summary>
    public void StopTalking() => Bubble?.ScaleTo(0, BubbleGoesSeconds).Ease(Ease.InBack);

    /// <summary>Ends when it is asleep.</summary>
    public async Task CharacterHomeMove()
    {
        await GoHome();
        Sleep();
        _zzz.Node.Position = CharacterAni.Node.Position + new Vector3(40, CharacterAni.Bounds.Height * 0.8f, 0);
        _zzz.Node.IsSwitchedOn = true;
        _zzz.Play();
    }

    /// <summary>Is heard until <see cref="Hush"/>.</summary>
    public void Snore() => _snore = SoundLoader.PlaySfxLoopFromKey(LR604_SoundKey.kr_m_bi_63);

    protected override void OnCreate()
    {
        CharacterAni = Node.Get<SkeletonRenderer>()!;
        Bubble?.IsSwitchedOn = false;
        _zzz = Node.Parent!.Effect(s_zzz);
        _zzz.Node.IsSwitchedOn = false;
    }

    /// <summary>It sleeps on, and isn't heard any more.</summary>
    public void Hush()
    {
        _snore?.Destroy();
        _snore = null;
    }

    protected override void OnDestroy() => Hush();

    protected abstract Task GoHome();

    protected virtual void Sleep() => CharacterAni.State.Set(0, "sleep", loop: true);

    /// <summary>Moves along there, its face ahead.</summary>
    protected async Task Follow(Route way, string animation, string soundKey = "", float seconds = WaySeconds)
    {
        CharacterAni.Skeleton.ScaleX = HomeInPosition.X < Node.Position.X ? -1 : 1;
        CharacterAni.State.Set(0, animation, loop: true);
        SoundLoader.PlaySfxFromKey(soundKey);
        await Node.MoveAlong(way, seconds).Ease(Ease.InOutSine).Finished(Lifetime.Token);
    }

    private static readonly ParticleSettings s_zzz = new()
    {
        Looks = [Things.Numeral("z", Colors.Blue)],
        Loops = true,
        Rate = 1.2f,
        Life = 2,
        Speed = 70,
        Direction = 65,
        Spread = 14,
        Size = (90, 120),
        Growth = new Curve((0, 0.4f), (1, 1)),
        Opacity = new Curve((0, 0), (0.2f, 1), (0.7f, 1), (1, 0)),
    };
}
