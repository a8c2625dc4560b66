namespace Tovana.Contents.Social.SE415.Scripts;

/// <summary>Somebody can't do it alone, and asks for help. The child brings one friend after the other, and together they do it.</summary>
public abstract class SE415_Stage : StageBase, IShowsOnCard
{
    private const float FadeSeconds = 0.5f, JoySeconds = 0.5f, Shake = 40, ShakeSeconds = 0.5f, Called = 1.06f, CallSeconds = 0.8f;
    private const int Calls = 60;

    private int _joined;
    private ParticleSystem _stars = null!;

    public SkeletonRenderer hero = null!;

    /// <summary>In the order in which they get their places.</summary>
    public List<SkeletonRenderer> helpers = [];

    /// <summary>Has room for all of them.</summary>
    public DropPlace place = null!;

    /// <summary>The key of how the hero asks.</summary>
    public string question = "";

    /// <summary>The key of what the hero says when the child wants to bring it, or what is too heavy, to the helpers.</summary>
    public string stays = "";

    Node IShowsOnCard.OnCard => Node;

    /// <summary>Whoever would come next.</summary>
    protected SkeletonRenderer? Next => _joined < helpers.Count ? helpers[_joined] : null;

    /// <summary>What somebody is brought to. It swells as long as the child carries one of the helpers.</summary>
    protected virtual Node Goal => hero.Node;

    /// <summary>What the hero does while it waits for the others, also after a mistake.</summary>
    protected virtual string Rest => "idle";

    /// <summary>Whether one sees the helpers from the beginning; else they come with the question.</summary>
    protected virtual bool AreThere => false;

    protected override bool CountsSlips => true;

    protected override float SecondsUntilBack => ShakeSeconds;

    protected override void OnCreate()
    {
        place.Room = helpers.Count;
        _stars = Node.Effect(Particles.Stars, order: 60);
        // They are brought to it, and not it to them.
        foreach (var thing in new[] { hero.Node, Goal }.Distinct())
            StaysHere(thing, stays);
        foreach (var helper in helpers)
        {
            helper.Node.IsSwitchedOn = AreThere;
            var piece = helper.Node.Add<LoosePiece>(static piece => piece.StaysWhenWrong = true);
            Tween? call = null;
            piece.OnBeginDragEvent += (_, _) => call = Goal.Pulse(Called, CallSeconds, Calls);
            piece.OnEndDragEvent += (_, _) => call?.Kill();
            piece.Settled += () => Welcome(helper);
            piece.Dropped += drop =>
            {
                if (drop.IsRight)
                    return;
                Refuse(piece).Forget();
                SoundLoader.PlaySfxFromKey(SE415_SoundKey.fail);
                hero.State.PlayOnce(Rest == "sit" ? "sit_talk" : "wrong", Rest);
                MissAndHelp();
            };
        }
    }

    protected override async Task Run()
    {
        await Try();
        if (!AreThere)
        {
            SoundLoader.PlaySfxFromKey(SE415_SoundKey.smalldrop);
            helpers.ForEach(static helper => helper.Node.ExFadeActive(true, FadeSeconds));
        }
        GiveTask(question);
        ShowHow(alsoWhich: true);
        await Wait.While(() => Next is not null, Visit);
        CloseTurn();
        SoundLoader.PlaySfxFromKey(SE415_SoundKey.success_0);
        await Pause(JoySeconds);
        await Manage();
        CompleteStage();
    }

    /// <summary>The hero tries it alone.</summary>
    protected abstract Task Try();

    /// <summary>Somebody is there, and helps from now on.</summary>
    protected abstract void Join(SkeletonRenderer helper, int number);

    /// <summary>All together.</summary>
    protected abstract Task Manage();

    /// <summary>Is heard as long as they are on their way.</summary>
    protected static async Task Hear(string effect, Task way)
    {
        var sound = SoundLoader.PlaySfxLoopFromKey(effect);
        try
        {
            await way;
        }
        finally
        {
            sound?.Destroy();
        }
    }

    /// <summary>It shakes where it was let go, and then goes back.</summary>
    private async Task Refuse(LoosePiece piece)
    {
        await piece.Node.ShakePlace(new(Shake), ShakeSeconds).Finished(Visit);
        await piece.GoHome();
    }

    private void Welcome(SkeletonRenderer helper)
    {
        Hit();
        _stars.PlayOnce(helper.Node.ExGetSeenMiddle());
        Join(helper, _joined++);
        // The last one is greeted by what is heard when all are there.
        if (Next is not null)
            SoundLoader.PlaySfxFromKey(SE415_SoundKey.success_1);
    }
}
