namespace Tovana.Contents.Social.SE402.Scripts;

/// <summary>Somebody feels something, and its face shows it. The child finds the friend whose face says the same; only then the feeling gets its name.</summary>
public sealed class SE402_Stage : FriendQuiz, IShowsOnCard
{
    private const float Outside = 500, ComesIn = 0.5f, JoySeconds = 0.5f, FadeSeconds = 0.5f;

    /// <summary>What is heard before anything is seen, and what is said about both.</summary>
    public string weather = "", both = "";

    /// <summary>What the friend has just said that it will do, where one sees it.</summary>
    public Func<SE402_Stage, Task>? deed;

    Node IShowsOnCard.OnCard => Node;

    protected override bool OthersGoAtOnce => false;

    /// <summary>Ends with the stage.</summary>
    public CancellationToken Now => Visit;

    protected override void Init()
    {
        base.Init();
        friend.Node.LocalPosition -= new Vector3(Outside, 0, 0);
    }

    protected override async Task Tell()
    {
        if (weather.Length > 0)
            SoundLoader.PlaySfxFromKey(weather);
        // Nobody comes in unseen.
        if (weather.Length > 0 || IsFirstStage)
            await Pause(ComesIn);
        friend.Node.MoveXTo(friend.Node.Position.X + Outside, ComesIn).Ease(Ease.OutQuad);
        await Pause(ComesIn);
        var room = friend.LocalBounds;
        friend.Node.Area(room.Size, room.Center);
        OnlyShown.Add(friend.Node, SE402_SoundKey.on_signs);
        await base.Tell();
    }

    // Its face is what the child goes by, and stays as it is.
    protected override Task FailOnCoroution()
    {
        friend.Node.SayNo();
        return base.FailOnCoroution();
    }

    protected override async Task GoOn()
    {
        if (deed is not null)
            await deed(this);
        currentClickItem!.ObjActiveOn(false, FadeSeconds);
        bubble?.ExFadeActive(false, FadeSeconds);
        await Pause(FadeSeconds);
        await base.GoOn();
    }

    // Nobody cheers about a sad friend: it feels what it feels until somebody has said so.
    protected override async Task Help(Node answer)
    {
        friend.Node.Get<OnlyShown>()!.Enabled = false;
        answer.Pulse();
        await Pause(JoySeconds);
        HideOthers();
        await Say(both);
    }
}
