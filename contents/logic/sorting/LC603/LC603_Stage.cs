namespace Tovana.Contents.Logic.LC603;

/// <summary>One floor of the house: three animals are at home, and the child finds out who else lives there.</summary>
public sealed class LC603_Stage : ChoiceRound
{
    private const float SecondsToSayNo = 1;

    public LC603_Building buildingRoot = null!;
    public int floor;

    /// <summary>The last one is still empty.</summary>
    public LC603_Window[] windows = [];

    /// <summary>The right animal comes first.</summary>
    public Node[] choices = [];

    public ParticleSystem openEffect = null!;

    /// <summary>The keys of the call that is heard from the windows, of who lives here, of the question, of what they have in common, and of why the other one hasn't.</summary>
    public string call = "", first = "", question = "", result = "", wrong = "";

    protected override IEnumerable<Node> Choices => choices;

    protected override Node Answer => choices[0];

    private LC603_Window Empty => windows[^1];

    protected override void SetUp()
    {
        windows.Select(static window => window.Node).ToArray().ChangePlaces();
        choices.ChangePlaces();
        Empty.Friend.Node.IsSwitchedOn = false;
        foreach (var window in windows.SkipLast(1))
            OnlyShown.Add(window.Friend.Node, LC603_SoundKey.at_home);
        Staticfunction_Fennik.DeactiveList(choices);
        if (IsFirstStage)
            buildingRoot.StandBack();
    }

    protected override async Task Ask()
    {
        if (IsFirstStage)
            await Say(LC603_SoundKey.opening);
        SoundLoader.PlaySfxFromKey(LC603_SoundKey.mn607_09_whoosh);
        await Task.WhenAll(buildingRoot.GoTo(floor, 1), Pause(1.5f));
        SoundLoader.PlaySfxFromKey(LC603_SoundKey.mn401_01_windowknock);
        SoundLoader.PlaySfxFromKey(call);
        foreach (var window in windows.SkipLast(1))
            window.Open();
        Act("greeting");
        await Pause(0.5f);
        var told = Explain(first, [.. windows.SkipLast(1).Select(static window => window.Friend.Node)]);
        // Nobody looks out of the fourth one.
        await Pause(1);
        SoundLoader.PlaySfxFromKey(LC603_SoundKey.mn401_01_windowknock);
        Empty.Open();
        await Task.WhenAll(told, Pause(1));
        SoundLoader.PlaySfxFromKey(LC603_SoundKey.mo523_01_smalldrop);
        foreach (var choice in choices)
        {
            choice.IsSwitchedOn = true;
            Staticfunction_Fennik.ShowTweenZeroDavi(choice, 1.2f, 0.7f);
        }
        BeginTask(question);
    }

    protected override void Swell(Node choice) => Staticfunction_Fennik.GuideScaleYoYo(choice, 1.2f);

    protected override void Refuse(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LC603_SoundKey.ld401_03_fail);
        choice.SayNo();
        Act("bad");
        // The first one at the top, the lion, shakes its mane from side to side.
        foreach (var (i, window) in windows.SkipLast(1).Index())
            window.Friend.Node.ShakeScale(floor == 4 && i == 0 ? new(0.3f, 0) : new(0.2f), 0.5f);
        SoundLoader.PlaySfxFromKey(call);
        Say(wrong).Forget();
        CloseFor(SecondsToSayNo).Forget();
    }

    protected override async Task Celebrate()
    {
        SoundLoader.PlaySfxFromKey(LC603_SoundKey.success01);
        foreach (var choice in choices)
            Staticfunction_Fennik.DisableTween(choice);
        Empty.MoveIn();
        openEffect.PlayOnce(Empty.Node.Position);
        Act("clear");
        Empty.Friend.State.PlayOnce("clear");
        await Say(result);
        await Pause(0.5f);
    }

    private void Act(string animation)
    {
        foreach (var window in windows.SkipLast(1))
            window.Friend.State.PlayOnce(animation);
    }
}
