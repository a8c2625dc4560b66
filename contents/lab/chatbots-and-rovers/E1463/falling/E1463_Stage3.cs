namespace Tovana.Contents.Exp.E1463;

/// <summary>The rover falls down to Mars. The child opens his parachute, and then lets him out of his cover.</summary>
public sealed class E1463_Stage3 : FennikExpStage, IShowsOnCard
{
    private const float Fast = 1, Faster = 0.58f, Slower = 0.2f, Slow = 0.12f, SlowMotion = 0.1f, GoneSeconds = 0.5f, StartSeconds = 1.5f, FallSeconds = 12, FasterSeconds = 8, FloatSeconds = BrakeSeconds + SlowerSeconds, Breath = 1, SinkSeconds = 3.5f, HangSeconds = 7, SpaceSeconds = 4, Nearer = 240, BrakeSeconds = 1, SlowerSeconds = 4;

    public Capsule anim = null!;
    public SpeedGauge needleTr = null!;

    /// <summary>What one sees at first: Mars is a large ball.</summary>
    public Node space = null!;

    /// <summary>The land below, and the heights at which one sees it: far away, nearer, near, and just below.</summary>
    public Node bgTr = null!;
    public IReadOnlyList<float> moveTr = [];

    public FilmButton parachute = null!, cover = null!;

    /// <summary>Air that rushes by.</summary>
    public ParticleSystem wind = null!;

    private bool _isOpen;

    Node IShowsOnCard.OnCard => anim.Node;

    bool IShowsOnCard.IsWorthShowing => _isOpen;

    protected override void OnCreate()
    {
        bgTr.ExSetLocalPositionY(moveTr[0]);
        needleTr.Write(new(3000, 126));
    }

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await Fall();
        await Touch(parachute, E1463_SoundKey.kr_e1463_ppi_17);
        await Float();
        await Touch(cover, E1463_SoundKey.kr_e1463_ppi_18);
        await LetOut();
        CompleteStage();
    }

    private async Task Fall()
    {
        wind.Play();
        space.MoveLocalYTo(Nearer, SpaceSeconds).Ease(Ease.InSine);
        space.ExFadeActive(false, SpaceSeconds);
        bgTr.MoveLocalYTo(moveTr[1], FallSeconds).Ease(Ease.Linear);
        needleTr.Count(3500, 110, StartSeconds, Ease.InSine);
        needleTr.GoTo(Faster, StartSeconds);
        await Pause(Breath);
        await Say(E1463_SoundKey.kr_E1463_mars_05);
        await Pause(Breath);
        anim.Glow(true);
        needleTr.GoTo(Fast, FasterSeconds);
        needleTr.Count(6000, 11, FasterSeconds, Ease.InCubic);
        await Say(E1463_SoundKey.kr_E1463_mars_06);
        await Pause(Breath);
        await Say(E1463_SoundKey.kr_E1463_mars_07);
        await Pause(Breath);
    }

    private async Task Float()
    {
        SoundLoader.PlaySfxFromKey(E1463_SoundKey.mm607_parachute_1);
        anim.OpenParachute();
        _isOpen = true;
        anim.Glow(false);
        wind.Stop();
        bgTr.MoveLocalYTo(moveTr[2], FloatSeconds).Ease(Ease.Linear);
        await Task.WhenAll(Say(E1463_SoundKey.kr_E1463_ppi_09), Brake());
    }

    private async Task Brake()
    {
        needleTr.GoTo(Slower, BrakeSeconds);
        await needleTr.Count(405, 9, BrakeSeconds).Finished(Visit);
        needleTr.GoTo(Slow, SlowerSeconds);
        await needleTr.Count(80, 8, SlowerSeconds).Finished(Visit);
    }

    private async Task LetOut()
    {
        SoundLoader.PlaySfxFromKey(E1463_SoundKey.e1463_open);
        anim.Open();
        bgTr.MoveLocalYTo(moveTr[3], HangSeconds).Ease(Ease.Linear);
        needleTr.Node.ExFadeActive(false, GoneSeconds);
        await Say(E1463_SoundKey.kr_E1463_ppi_10);
        await Pause(Breath);
        anim.Node.MoveLocalYTo(-1100, SinkSeconds).Ease(Ease.InQuad);
        await Task.WhenAll(Say(E1463_SoundKey.kr_E1463_mars_08), Pause(SinkSeconds - 1));
    }

    private async Task Touch(FilmButton button, string task)
    {
        var touched = button.Press(task, Visit);
        ShowNextMove(Visit).Forget();
        wind.Pace = SlowMotion;
        await touched;
        wind.Pace = 1;
    }
}
