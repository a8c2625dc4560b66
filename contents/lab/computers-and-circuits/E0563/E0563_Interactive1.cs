namespace Tovana.Contents.Exp.E0563;

/// <summary>What an app is: the child opens two of them, looks at each, and closes it again.</summary>
public sealed class E0563_Interactive1 : StageBase
{
    private const float SecondsApart = 1.2f, SecondsToApps = 1.3f, SecondsToLook = 1, SwellSeconds = 0.3f, BreathSeconds = 0.5f;

    public FilmButtons buttons = null!;
    public WordBubble software = null!;

    /// <summary>The two icons on the screen, and the window that belongs to each.</summary>
    public Node BimoIconRoot = null!, MessageIconRoot = null!;
    public AppWindow ScreenWindowRoot = null!, MessageRoot = null!;

    /// <summary>Who plays in the first window.</summary>
    public SkeletonRenderer player = null!;

    /// <summary>What friends write in the second one, one message after the other.</summary>
    public IReadOnlyList<Node> messages = [];

    public E0563_Interactive1() => noReactionGuideInterval = Hesitation.Short;

    protected override void OnCreate()
    {
        base.OnCreate();
        BimoIconRoot.IsSwitchedOn = MessageIconRoot.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        var line = Say(E0563_SoundKey.kr_E0563_py_01_1);
        await Pause(SecondsToApps);
        SoundLoader.PlaySfxFromKey(E0563_SoundKey.c0162_02_maptile_02);
        ShowApps();
        await Pause(SecondsToLook);
        await software.During(LookAfter(line));
        await Try(BimoIconRoot, ScreenWindowRoot, E0563_SoundKey.kr_E0563_py_01_2, Play, SecondsToLook);
        await Pause(SecondsToLook);
        await Try(MessageIconRoot, MessageRoot, E0563_SoundKey.TouchMessages, Write);
        CompleteStage();
    }

    private async Task LookAfter(Task line)
    {
        await line;
        await Pause(SecondsToLook);
    }

    /// <summary>The child opens an app, sees what it does, and closes it.</summary>
    /// <param name="alone">So many seconds it may find the cross by itself, before the hand shows it.</param>
    private async Task Try(Node icon, AppWindow window, string task, Func<Task> show, float alone = 0)
    {
        SoundLoader.PlayFromKey(task);
        await buttons.Press(task, isNew: true, Visit, icon);
        await icon.Pulse(length: SwellSeconds).Finished(Visit);
        await window.Open(Visit);
        await show();
        window.OfferCross();
        SoundLoader.PlayFromKey(E0563_SoundKey.CloseIt);
        var press = buttons.Press(E0563_SoundKey.CloseIt, Visit, window.Cross);
        await Task.WhenAny(press, Pause(alone));
        if (!press.IsCompleted)
            ShowStep();
        await press;
        window.Node.IsSwitchedOn = false;
        ShowApps();
    }

    private void ShowApps()
    {
        BimoIconRoot.PopUp();
        MessageIconRoot.PopUp();
    }

    private Task Play()
    {
        player.State.Set(0, "dance", loop: true);
        return Say(E0563_SoundKey.kr_E0563_py_03);
    }

    private async Task Write()
    {
        await Pause(BreathSeconds);
        var line = Tell();
        foreach (var message in messages)
        {
            message.IsSwitchedOn = true;
            message.PopUp();
            SoundLoader.PlaySfxFromKey(E0563_SoundKey.e0563_messenger_5);
            await Pause(SecondsApart);
        }
        await line;

        // One sees the first message before it is told what that is.
        async Task Tell()
        {
            await Pause(BreathSeconds);
            await Say(E0563_SoundKey.kr_E0563_py_02);
            await Pause(BreathSeconds);
        }
    }
}
