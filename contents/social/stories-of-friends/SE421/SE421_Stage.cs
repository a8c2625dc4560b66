namespace Tovana.Contents.Social.SE421.Scripts;

/// <summary>She tells something, and the child finds out who listens. When she has said thanks she is ready for more.</summary>
public sealed class SE421_Stage : FriendQuiz
{
    private const float FadeSeconds = 0.5f, SecondsOfJoy = 1.5f, LookSeconds = 1, ReadSeconds = 0.5f;

    /// <summary>Whether both pictures stay for a moment, and what she talks about until she has explained the answer.</summary>
    public bool looksBack;

    /// <summary>What she says in the end, beside the answer and her bubble.</summary>
    public string goodbye = "";

    protected override float SecondsAfterMistake => 0;

    protected override bool KeepsMistakes => false;

    protected override string RightEffect => looksBack ? SE421_SoundKey.ld409_03_success_02 : base.RightEffect;

    protected override float SecondsBefore => ReadSeconds;

    protected override Task Tell()
    {
        // Then it is she who lets the others go.
        notQuizItemFadeOn = looksBack;
        Sigh(() =>
        {
            if (Game.Random.Chance(0.5f))
                friend.State.PlayOnce("curious");
        }).Forget();
        return base.Tell();
    }

    /// <summary>One sees what it is about before she speaks of it.</summary>
    protected override async Task ShowTopic()
    {
        await base.ShowTopic();
        await Pause(ReadSeconds);
    }

    protected override async Task Help(Node answer)
    {
        if (!looksBack)
        {
            // Without it, nothing fades.
            if (goodbye.Length > 0)
                bubble = null;
            await base.Help(answer);
            return;
        }
        BeHelped();
        friend.State.PlayOnce(moodAfter == Mood.Glad ? "correct" : "nod");
        answer.Pulse();
        await Pause(LookSeconds);
        HideOthers(FadeSeconds);
        await Pause(FadeSeconds);
    }

    protected override async Task GoOn()
    {
        if (goodbye.Length > 0)
        {
            friend.State.PlayOnce("greeting");
            await Say(goodbye);
            await Pause(ReadSeconds);
            await base.GoOn();
            return;
        }
        currentClickItem!.ObjActiveOn(false, FadeSeconds);
        if (looksBack)
            bubble?.ExFadeActive(false, FadeSeconds);
        if (IsLastStage)
        {
            friend.State.Set(0, "correct", loop: true);
            await Pause(SecondsOfJoy);
        }
        else
        {
            var cheer = SoundLoader.PlaySfxFromKey(SE421_SoundKey.mn401_02_stageclear);
            await Pause(looksBack ? cheer : FadeSeconds);
        }
        await base.GoOn();
    }
}
