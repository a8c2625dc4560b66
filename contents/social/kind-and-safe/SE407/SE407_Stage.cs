namespace Tovana.Contents.Social.SE407.Scripts;

/// <summary>Two friends like different things, and say what these are like. The child finds the one for the first friend, and then the other one's.</summary>
public sealed class SE407_Stage : FriendQuiz, IShowsOnCard
{
    /// <summary>The answer where somebody likes the other friend best.</summary>
    public const int Friend = -1;

    private const float ThingHeight = 130, FlightSeconds = 0.7f, SpeakerUp = 60, FadeSeconds = 0.5f, SwellSeconds = 1, BreathSeconds = 0.5f;

    private int _quizIndex;
    private ToldAnswer? _friend;

    public List<QuizData> quizDataList = [];

    /// <summary>What the pictures show, by their index.</summary>
    public List<Picture> things = [];

    /// <summary>Stands above whoever is asked for; a touch repeats what the friend has said.</summary>
    public Node speakerIcon = null!;

    /// <summary>What the second friend says at the very end.</summary>
    public string farewell = "";

    Node IShowsOnCard.OnCard => Node;

    // What the first friend doesn't get stays for the second one.
    protected override bool OthersGoAtOnce => _quizIndex > 0;

    private QuizData Now => quizDataList[_quizIndex];

    protected override void Init()
    {
        Ask();
        base.Init();
        speakerIcon.IsSwitchedOn = false;
        WhenTapped(speakerIcon, () =>
        {
            Interact!.ClickInteraction();
            SoundLoader.PlayFromKey(Now.hint);
            friend.State.PlayOnce("smile");
        });
        if (quizDataList.Find(static quiz => quiz.answerIndex == Friend) is not { } loving)
            return;
        _friend = LetTouch(quizDataList[0].chaSpine);
        // Nobody means himself: whoever touches the one who speaks hears again where to look.
        WhenTapped(WithArea(loving.chaSpine), AskAgain).ClickPredicate += (_, _) => Now == loving;
    }

    protected override async Task Tell()
    {
        // One sees what there is, and then hears what somebody likes.
        if (_quizIndex == 0)
        {
            SoundLoader.PlaySfxFromKey(SE407_SoundKey.quiz_pop);
            QuizItemObjAllActive(true, FadeSeconds);
            await Pause(FadeSeconds);
        }
        var head = friend.LocalBounds.Top * friend.Node.Scale.Y;
        speakerIcon.Position = friend.Node.Position + new Vector3(0, head + SpeakerUp, 0);
        speakerIcon.PopUp();
        speakerIcon.Pulse(1.2f, SwellSeconds, times: 2);
        if (Now.answerIndex == Friend)
            friend.LookAt(_friend!.Node);
        friend.State.Set(0, "smile", loop: true);
        await Say(story);
        friend.State.Set(0, "idle", loop: true);
    }

    protected override async Task Help(Node answer)
    {
        speakerIcon.IsSwitchedOn = false;
        if (Now.answerIndex == Friend)
        {
            foreach (var quiz in quizDataList)
                quiz.chaSpine.State.Set(0, "dance", loop: true);
            // One hears whenever a foot comes down.
            friend.Node.Add<KeyFrameCheck>(static steps =>
            {
                steps.data = [new("dance", 0.1f), new("dance", 0.9f)];
                steps.eventOn = static _ => SoundLoader.PlaySfxFromKey(SE407_SoundKey.bounce);
            });
            return;
        }
        var thing = things[currentClickItem!.index];
        quizItemObjList.Remove(currentClickItem);
        answer.IsSwitchedOn = false;
        var flying = Node.Picture(thing, answer.Position.AsVector2(), ThingHeight, order: 60).Node;
        await flying.MoveTo(friend.Bone("hand").Position, FlightSeconds).Ease(Ease.OutBack).Finished(Visit);
        flying.Destroy();
        friend.Hold(thing, ThingHeight);
        SoundLoader.PlaySfxFromKey(Now.sound);
        friend.State.Set(0, Now.correctAnimName, loop: true);
    }

    // What somebody says about a thing belongs to the task; the pictures themselves are silent.
    protected override async Task NoActionNarrPlay(CancellationToken token)
    {
        // Whoever is looked at waves back.
        if (Now.answerIndex == Friend)
            quizDataList[0].chaSpine.State.PlayOnce("greeting");
        await Remind(story, token);
        await Remind(question, token);
    }

    protected override async Task GoOn()
    {
        await Pause(BreathSeconds);
        if (++_quizIndex == quizDataList.Count)
        {
            await Say(farewell);
            StageClear();
            return;
        }
        Hit();
        friend.State.Set(0, "smile", loop: true);
        Ask();
        await Tell();
        if (_friend is not null && Now.answerIndex == Friend)
        {
            _friend.Enabled = true;
            quizItemObjList.Add(_friend);
        }
        GiveTask(question);
        if (Now.answerIndex != Friend)
            return;
        await SoundLoader.Quiet(Visit);
        if (Interact is { CanInteractAndNotInteracting: true })
            ShowStep(PointAtFriend);
    }

    /// <summary>Until now only pictures were touched.</summary>
    private Task PointAtFriend(CancellationToken token) => Task.WhenAll(SoundLoader.Say(SE407_SoundKey.narr_5, token), ShowNextMove(token));

    /// <summary>The next friend's turn: the same pictures have other reasons now.</summary>
    private void Ask()
    {
        (friend, answerIndex, story, question, thanks) = (Now.chaSpine, Now.answerIndex, Now.hint, Now.question, Now.thanks);
        foreach (var item in quizItemObjList.Cast<ToldAnswer>())
            item.reply = Now.replies.GetValueOrDefault(item.index, "");
    }

    private ToldAnswer LetTouch(SkeletonRenderer somebody) => WithArea(somebody).Add<ToldAnswer>(answer =>
    {
        (answer.index, answer.Enabled) = (Friend, false);
        answer.Tapped += pointer => QuizItemClickOn(pointer, answer);
    });

    private static Node WithArea(SkeletonRenderer somebody)
    {
        var area = somebody.LocalBounds;
        somebody.Node.Area(area.Size, area.Center);
        return somebody.Node;
    }
}
