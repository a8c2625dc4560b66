namespace Tovana.Contents.Social.SE609.Scripts;

/// <summary>
/// A girl gets a gift. How she feels about it the child decides, and every feeling is right; then it finds the words that make the giver glad, too.
/// </summary>
public sealed class SE609_Stage : FriendQuiz
{
    private const float GiftHeight = 120, RestSeconds = 0.5f, Nearer = 70, FlightHeight = 100, FlightSeconds = 0.5f, SecondsToLook = 0.5f;

    /// <summary>Who gives.</summary>
    public SkeletonRenderer boy = null!;
    public SE609_GiftBox giftBox = null!;
    public Picture gift = null!;

    /// <summary>The keys of what she says first, of what he says, of what she says when she sees the gift, and of his last words.</summary>
    public string hi = "", here = "", look = "", glad = "";

    /// <summary>The key of the second question.</summary>
    public string sendQuestion = "";

    /// <summary>How she may feel: the first pictures. All others show what she may say.</summary>
    public List<Mood> feelings = [];

    private List<BaseClickItem> _words = [];

    // The first pictures are feelings, all others words. Whatever the child thinks that she feels is right.
    public SE609_Stage() => (shuffles, isFree) = (false, true);

    protected override bool KeepsMistakes => false;

    protected override bool ComeTogether => true;

    protected override string AnswerEffect => SE609_SoundKey.ld405_01_pop;

    protected override void Init()
    {
        base.Init();
        (quizItemObjList, _words) = (quizItemObjList[..feelings.Count], quizItemObjList[feelings.Count..]);
    }

    protected override bool SaysAnswer => !isFree;

    protected override async Task Tell()
    {
        friend.State.PlayOnce("talk");
        await Say(hi);
        boy.State.PlayOnce("give");
        await Say(here);
        await giftBox.Open(Visit);
        await FlyToHer();
        friend.State.PlayOnce("surprise");
        await Pause(SecondsToLook);
        SoundLoader.PlaySfxFromKey(SE609_SoundKey.kr_m_fema_05);
        await Pause(SecondsToLook);
        await Say(look);
    }

    /// <summary>The gift leaps out of the box, into her hand.</summary>
    private async Task FlyToHer()
    {
        var flying = Node.Picture(gift, giftBox.Node.Position.AsVector2(), GiftHeight, order: 40).Node;
        await flying.JumpTo(friend.Bone("hand").Position, FlightHeight, FlightSeconds).Finished(Visit);
        flying.Destroy();
        friend.Hold(gift, GiftHeight);
    }

    protected override async Task Help(Node answer)
    {
        // The other pictures go first. Words that are still said are heard out.
        if (isFree || !SoundLoader.IsSaying(((ToldAnswer)currentClickItem!).told))
            await Pause(RestSeconds);
        if (!isFree)
        {
            if (IsFirstStage)
                friend.GoBy(Nearer, Gait.Walk, Visit).Forget();
            await SayAnswer();
            boy.Feel(Mood.Glad);
            foreach (var one in new[] { boy, friend })
                one.State.PlayOnce("clear");
            return;
        }
        var mood = moodAfter = feelings[currentClickItem!.index];
        friend.Feel(mood);
        boy.Feel(mood == Mood.Sad ? Mood.Concerned : Mood.Calm);
        friend.State.Set(0, mood switch { Mood.Glad => "clear", Mood.Surprised => "surprise", _ => "wrong" }, loop: true);
    }

    protected override async Task GoOn()
    {
        currentClickItem!.ObjActiveOn(false, RestSeconds);
        if (!isFree)
        {
            await Pause(RestSeconds);
            StageClear();
            return;
        }
        friend.State.Set(0, rest, loop: true);
        await Pause(RestSeconds);
        Hit();
        (isFree, quizItemObjList, question, thanks, moodAfter) = (false, _words, sendQuestion, glad, Mood.Glad);
        friend.Feel(Mood.Calm);
        boy.Feel(Mood.Calm);
        await AskForAnswer();
    }
}
