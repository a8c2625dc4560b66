namespace Tovana.Contents.Math.MS606;

/// <summary>A solid opens, and the child folds it again, out of two different nets.</summary>
public sealed class MS606_Stage : StageBase
{
    private const float FirstSeconds = 0.7f, UnfoldSeconds = 1, RestSeconds = 1, SpinSeconds = 1, FlipSeconds = 0.5f, EdgeWidth = 10;

    public TurningSolid model = null!;
    public NetSlider slider = null!;

    /// <summary>The same solid with each of its nets.</summary>
    public Solid[] solids = [];

    /// <summary>A card for each net, with a question mark until its turn comes.</summary>
    public SpriteRenderer[] cards = [];

    /// <summary>A thing that looks like the solid.</summary>
    public Node thing = null!;

    public ParticleSystem success = null!;

    /// <summary>The key of the task for each net, and of what is said at the end.</summary>
    public string[] tasks = [];

    public string closing = "";

    private static readonly string[] s_praise =
        [MS606_SoundKey.kr_good_01_2, MS606_SoundKey.kr_mm401_na2_04, MS606_SoundKey.kr_good_02_2, MS606_SoundKey.Closed, MS606_SoundKey.kr_mm401_na2_03];

    private bool _isFolded;

    protected override async Task Run()
    {
        // While it opens there is nothing to do wrong with it.
        model.isFree = true;
        var turned = Turn(cards[0], solids[0]);
        foreach (var (i, solid) in solids.Index())
        {
            await Task.WhenAll(Unfold(solid, tasks[i]), turned);
            _isFolded = model.isFree = false;
            OpenTurn(tasks[i]);
            // Somebody else walks on the line in each stage.
            if (i == 0)
                ShowStep();
            await Wait.Until(() => _isFolded, Visit);
            CloseTurn();
            Hit();
            cards[i].Filter = null;
            success.PlayOnce(model.Node.Position);
            Burst(slider.ClosedEnd);
            SoundLoader.PlaySfxFromKey(MS606_SoundKey.d0262_04_smalldown);
            var spun = Spin();
            // After the last one comes something better than praise.
            if (i == solids.Length - 1)
                break;
            turned = Turn(cards[i + 1], solids[i + 1]);
            slider.ShowEnds(solids[i + 1]);
            await Task.WhenAll(spun, Say(s_praise[((Index * solids.Length) + i) % s_praise.Length]));
        }
        thing.IsSwitchedOn = true;
        thing.PunchScale();
        success.PlayOnce(thing.Position);
        SoundLoader.PlaySfxFromKey(MS606_SoundKey.mn401_02_stageclear);
        await Say(closing);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        thing.IsSwitchedOn = false;
        slider.Folded += () => _isFolded = Interact is { CanInteract: true };
        this.AsksToFold(model, slider);
    }

    private Task Unfold(Solid solid, string task)
    {
        model.Look.Solid = solid;
        BeginTask(task);
        return slider.Glide(1, solid == solids[0] ? FirstSeconds : UnfoldSeconds, Visit);
    }

    /// <summary>What is closed rests for a moment, and turns once.</summary>
    private async Task Spin()
    {
        await Pause(RestSeconds);
        await model.Spin(SpinSeconds);
    }

    /// <summary>The question mark becomes the net.</summary>
    private async Task Turn(SpriteRenderer card, Solid solid)
    {
        // One sees which of the nets it is.
        card.Filter = PictureFilter.Outline(Color.White, EdgeWidth);
        await card.Node.ScaleTo(new Vector3(0, 1, 1), FlipSeconds).Finished(Visit);
        card.Sprite = new Sprite(NetCard.Show(solid));
        await card.Node.ScaleTo(1, FlipSeconds).Finished(Visit);
    }
}
