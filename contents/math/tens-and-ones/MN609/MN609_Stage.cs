namespace Tovana.Contents.Math.MN609.Scripts;

/// <summary>Jars of ten stars each: how many stars are they? With the right answer night falls, and they shine.</summary>
public sealed class MN609_Stage : StageBase, IKnowsNextMoves
{
    private const int StarsInJar = 10;
    private const float FlyHeight = 1250, DownHeight = 1000, FlySeconds = 1.5f, SecondsToCount = 2, SecondsAJar = 0.7f;

    /// <summary>A number that wasn't right.</summary>
    private static readonly Color s_pale = Color.Rgb(0xC4C0CE);

    /// <summary>Falls from whatever flies with a number.</summary>
    private static readonly ParticleSettings s_dust = Particles.FairyDust with { Area = new(260, 60) };

    public MN609Glass[] glasses = [];

    /// <summary>The lamps or clouds with numbers, and which of them is right.</summary>
    public Node[] buttons = [];
    public Node correct = null!;

    /// <summary>The night, unseen at first.</summary>
    public Node nightBgRoot = null!;

    /// <summary>A friend on a cloud, who comes down with the number.</summary>
    public Node answer = null!;
    public SkeletonRenderer rider = null!;

    /// <summary>The jars that the child has counted by tens.</summary>
    private readonly List<MN609Glass> _tens = [];
    private bool _countsTens;

    private int Number => glasses.Length * StarsInJar;

    /// <summary>Who counts first is on its way, too.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteract: true } && Array.Find(glasses, glass => glass.IsBeingCounted || (_countsTens && !_tens.Contains(glass))) is { } counted
        ? [new Move.Tap(correct), new Move.Tap(counted.Node)] : [];

    protected override async Task Run()
    {
        _countsTens = glasses.Length > 1;
        foreach (var glass in glasses)
            WhenTouched(glass.Node, finger =>
            {
                SoundLoader.PlaySfxFromKey(MN609_SoundKey.StarMove);
                if (glass.IsCounted)
                    Count(glass, finger);
                if (_countsTens)
                    CountTens(glass);
                glass.jar.Poke(finger).Forget();
            });
        foreach (var button in buttons)
            button.PopUp();
        await Pause(0.5f);
        GiveTask(IsLastStage ? MN609_SoundKey.NarrationGarden : Index < 2 ? MN609_SoundKey.Narration : MN609_SoundKey.NarrationNext);
        await Find(buttons, button => button == correct, WhyNot, _ => Refuse());
        SoundLoader.PlaySfxFromKey(MN609_SoundKey.SuccessTouch);
        await Shine();
        CompleteStage();
    }

    protected override void OnCreate()
    {
        nightBgRoot.ExFadeTo(0, 0);
        answer.LocalPosition += new Vector3(0, DownHeight, 0);
        foreach (var button in buttons)
            button.LocalScale = default;
    }

    /// <summary>Whoever has heard that each jar has ten may take that for the answer.</summary>
    private string WhyNot(Node button) =>
        glasses.Length == 1 ? MN609_SoundKey.JustOneJar : button.Name.EndsWith($" {StarsInJar}", StringComparison.Ordinal) ? MN609_SoundKey.OneJar : MN609_SoundKey.ByTens;

    /// <summary>Whoever counts isn't told the task again.</summary>
    private void Count(MN609Glass glass, Vector3 finger)
    {
        Interact!.ClickInteraction();
        if (glass.Count(finger) is > 0 and var number)
            SpokenNumber.Say(number);
    }

    /// <summary>Whoever was told to count by tens hears how that goes, jar by jar. After the last one it begins anew.</summary>
    private void CountTens(MN609Glass glass)
    {
        if (_tens.Count == glasses.Length)
            _tens.Clear();
        if (_tens.Contains(glass))
            return;
        _tens.Add(glass);
        glass.Node.Pulse(1.1f);
        SpokenNumber.Say(_tens.Count * StarsInJar);
    }

    /// <summary>Jar after jar swells, so that one can count along. After many mistakes the right number does, too.</summary>
    private void Refuse()
    {
        SoundLoader.PlaySfxFromKey(MN609_SoundKey.FailTouch);
        // Several jars are counted by tens, but the stars of a single one are touched one by one.
        if (glasses.Length == 1)
            glasses[0].Rest();
        _tens.Clear();
        foreach (var (i, glass) in glasses.Index())
            glass.Node.Pulse(1.1f, 0.5f).After(SecondsToCount + (i * SecondsAJar));
        SwellForHelp(correct);
    }

    private async Task Shine()
    {
        // They are counted: whoever touches them from now on plays with them.
        _countsTens = false;
        foreach (var glass in glasses)
            glass.IsCounted = false;
        await Pause(SpokenNumber.Say(Number));
        SoundLoader.PlaySfxFromKey(MN609_SoundKey.CloudUp);
        SoundLoader.PlaySfxFromKey(MN609_SoundKey.CloudOut);
        Fly(correct, FlyHeight, Ease.InQuad);
        foreach (var button in buttons.Where(button => button != correct))
        {
            foreach (var number in button.FindAll<TextRenderer>())
                number.Style = number.Style with { Color = s_pale };
            button.ScaleTo(0, 1).Ease(Ease.InBack).OnComplete(() => Node.Effect(Particles.SmallTwinkle, order: 42).PlayOnce(button.Position));
        }
        nightBgRoot.ExFadeTo(1, 2);
        if (IsLastStage)
            SoundLoader.PlayBgm(MN609_SoundKey.Lullaby);
        foreach (var glass in glasses)
            glass.SetChange();
        await Pause(2);
        SoundLoader.PlaySfxFromKey(MN609_SoundKey.CloudDown);
        Fly(answer, -DownHeight, Ease.OutBack);
        await Pause(FlySeconds);
        SoundLoader.PlaySfxFromKey(MN609_SoundKey.Yawn);
        rider.State.PlayOnce("sleep");
        // Ten, twenty, thirty: jar after jar.
        for (var i = 0; i < glasses.Length; i++)
        {
            glasses[i].Node.Pulse(1.2f, 0.5f);
            await Pause(MathF.Max(0.6f, SpokenNumber.Say((i + 1) * StarsInJar)));
        }
        foreach (var glass in glasses)
            glass.Node.Pulse(1.2f, 0.5f, 2);
        await Say(MN609_SoundKey.ClearNumber.Of(Number));
        answer.Pulse(1.2f, 0.5f, 2);
        await Pause(1);
        if (IsLastStage)
        {
            rider.State.PlayOnce("greeting", then: "sleep");
            await Say(MN609_SoundKey.GoodNight);
        }
        else
            rider.State.Set(0, "clear", loop: true);
        await RingOut(MN609_SoundKey.StageClear);
        if (!IsLastStage)
            nightBgRoot.ExFadeTo(0, 1);
    }

    private static void Fly(Node thing, float up, Ease ease)
    {
        thing.Effect(s_dust, "dust", order: 39).PlayOnce(seconds: FlySeconds);
        thing.MoveBy(new(0, up), FlySeconds).Ease(ease);
    }
}
