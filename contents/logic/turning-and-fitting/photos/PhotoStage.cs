namespace Tovana.Contents.Logic.Photos;

/// <summary>One photo of the wall, seen from near. The child finds what belongs to it, and its friends come to life.</summary>
public abstract class PhotoStage : VaskStageBase<ShareData>, IShowsOnCard
{
    private const float CheerSeconds = 0.7f, SwingSeconds = 0.18f, SwingDegrees = 7, RefuseSeconds = 0.6f, SecondsToSee = 1, SwayDegrees = 1.5f, SwaySeconds = 3;

    private ParticleSystem _star = null!;

    public Gallery gallery = null!;

    public Photo photo = null!;

    /// <summary>What is asked, and what is said in the photo then.</summary>
    public string question = "", told = "";

    Node IShowsOnCard.OnCard => photo.Node;

    protected abstract PhotoSounds Sounds { get; }

    protected override void OnCreate()
    {
        base.OnCreate();
        _star = Node.Effect(Particles.Stars, order: 90);
        OnlyShown.Add(photo.Node, Sounds.OnWall);
    }

    protected override async Task Appear()
    {
        if (IsFirstStage)
        {
            await gallery.Open(Sounds.Door, Visit);
            await Task.WhenAll(Swing(), Say(Sounds.Intro));
        }
        await gallery.GoTo(photo, Visit);
        Sway().Forget();
        BeginTask(question);
        await ShowChoices(Sounds.Choice);
    }

    /// <summary>A draught goes through all photos.</summary>
    private async Task Swing()
    {
        SoundLoader.PlaySfxFromKey(Sounds.Swing);
        foreach (var other in gallery.Photos)
        {
            other.Node.PunchTurn(SwingDegrees, 1.2f);
            await Pause(SwingSeconds);
        }
    }

    /// <summary>It never hangs quite still while it is looked at.</summary>
    private async Task Sway()
    {
        while (Missing.Any())
        {
            photo.Node.PunchTurn(SwayDegrees, SwaySeconds, swings: 4);
            await Wait.Seconds(SwaySeconds, Visit);
        }
    }

    protected override Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        photo.Node.PunchTurn(SwingDegrees, RefuseSeconds);
        return Task.WhenAll(Say(reasons[choice]), Compare(choice));
    }

    protected override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Right);
        Burst(choice);
        HideOthers(choice);
        await Task.WhenAll(photo.Try(choice, Visit), Say(Game.Random.Pick(Sounds.Praise)));
        _star.PlayOnce(photo.Node.Position);
        SoundLoader.PlaySfxFromKey(Sounds.Cheer);
        choice.IsSwitchedOn = false;
        photo.ComeAlive();
        await Say(told);
        await Pause(CheerSeconds);
        if (!IsLastStage)
            return;
        await gallery.Rejoice(Visit);
        await Say(Sounds.End);
    }

    protected override float SecondsAfterMistake => 0;

    /// <summary>Holds a wrong choice against the photo until one has seen why, or chooses again.</summary>
    private async Task Compare(Node choice)
    {
        var touch = choice.Get<ClickableObject>()!;
        touch.Enabled = false;
        await choice.SayNo().Finished(Visit);
        await photo.Compare(choice, Visit);
        try
        {
            await Pause(SecondsToSee);
        }
        finally
        {
            await photo.Undo(choice, Visit);
            touch.Enabled = true;
        }
    }
}
