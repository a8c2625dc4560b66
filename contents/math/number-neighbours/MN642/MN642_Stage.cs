namespace Tovana.Contents.Math.MN642.Scripts;

/// <summary>The hops to an island with a flag are counted.</summary>
public sealed class MN642_Stage : ButtonHopStage
{
    private const float LookSeconds = 2, AboveHero = 330;

    /// <summary>So long the hero waits for the next push before it wonders, and so much longer the next time.</summary>
    private const float SecondsToWonder = 3, SecondsMore = 5.5f;

    /// <summary>Bright clouds would flash by in the night.</summary>
    private const float LookSecondsInFog = 3;

    /// <summary>Stands on the island to which the child hops.</summary>
    public Node flag = null!;
    public ParticleSystem fireWork = null!;

    public int answer;
    public bool isFoggy;

    private float _waited;

    protected override int Goal => answer;

    protected override string TaskKey => MN642_SoundKey.HopTo.Of(answer);

    protected override string PushSound => MN642_SoundKey.mn502_01_button;

    protected override (string Leap, string Landing) HopSounds => (MN642_SoundKey.mn621_rabbit_bounce, MN642_SoundKey.mn621_landing);

    protected override int NextWord => Line.At + 1;

    protected override bool HopsOnWhileHeld => true;

    protected override bool RingsAtEnd => true;

    protected override void OnCreate()
    {
        base.OnCreate();
        Line.Words = _ => $"{Line.At}";
        Game.Screen.MainCamera!.Node.Position += new Vector3(flag.Position.X, 0, 0);
    }

    protected override void OnUpdate()
    {
        if (button.IsHeld || Interact is not { CanInteract: true })
            _waited = 0;
        else if ((_waited += Game.Clock.Step) >= SecondsToWonder && !SoundManager.Instance.IsPlayingNar)
        {
            _waited = -SecondsMore;
            hero.Figure.State.PlayOnce("curious");
            hero.Figure.Call(Cry.Wonder);
        }
    }

    protected override async Task Introduce()
    {
        flag.Pulse(1.3f, 0.8f);
        if (IsFirstStage)
            await Say(MN642_SoundKey.kr_mn642_na2_01);
        if (isFoggy)
        {
            SoundLoader.PlaySfxFromKey(MN642_SoundKey.mn642_smog2);
            foreach (var island in islands.Islands.Skip(1))
                island.Cover().Forget();
            await Say(IsLastStage ? MN642_SoundKey.kr_mn642_na2_10 : MN642_SoundKey.kr_mn642_na2_06);
        }
        var seconds = isFoggy ? LookSecondsInFog : LookSeconds;
        LookAt(0, seconds);
        await Pause(seconds);
    }

    protected override async Task Celebrate()
    {
        foreach (var island in islands.Islands.Where(static island => island.IsCovered))
            island.Cover(isCovered: false).Forget();
        hero.Figure.State.PlayOnce("correct");
        await Explain(MN642_SoundKey.Reached.Of(answer), hero.Node, Here.Number.Node);
        hero.Figure.State.Set(0, "clear", loop: true);
        await Pause(hero.Figure.Call(Cry.Joy));
        fireWork.PlayOnce(hero.Node.Position + new Vector3(0, AboveHero, 0));
        await RingOut(MN642_SoundKey.mn607_03_stageclear_02);
    }
}
