namespace Tovana.Contents.Social.SE616.Scripts;

/// <summary>
/// Three pictures about what a friend loves: the child finds the one that makes the friend glad, and then the one that makes it sad.
/// </summary>
public sealed class SE616_Stage : FriendQuiz
{
    private const float ChangeSeconds = 0.5f, SecondsToNext = 1;

    /// <summary>The picture that makes the friend sad; the others say why they don't, when it is asked for.</summary>
    public int sadIndex = 1;
    public string gladReply = "", neitherReply = "";

    /// <summary>The keys of the second question, of the answer to it, and of how all is well again.</summary>
    public string sadQuestion = "", sadAnswer = "", relief = "";

    /// <summary>What the glad picture sounds like, and the sad one.</summary>
    public string joySound = "", woeSound = "";

    /// <summary>Whether the glad sound is heard with each leap for joy; else once.</summary>
    public bool repeatsJoy = true;

    /// <summary>What the friend gets in the end, if anything.</summary>
    public Action<SkeletonRenderer>? comfort;

    private int _currentQuiz;

    protected override float SecondsAfterMistake => 0;

    protected override bool KeepsMistakes => false;

    protected override bool ComeWithQuestion => true;

    protected override string AnswerEffect => SE616_SoundKey.ld405_01_pop;

    protected override async Task Help(Node answer)
    {
        if (_currentQuiz == 0)
        {
            base.Help(answer).Forget();
            Rejoice("correct");
            return;
        }
        // Nobody cheers about a sad friend: first it is comforted.
        SoundLoader.PlaySfxFromKey(woeSound);
        await Say(sadAnswer);
        answer.ExFadeActive(false, ChangeSeconds);
        Glad.ObjActiveOn(true, ChangeSeconds);
        friend.Feel(Mood.Glad);
        Rejoice("clear");
        comfort?.Invoke(friend);
    }

    protected override Task FailOnCoroution()
    {
        SoundLoader.PlaySfxFromKey(woeSound);
        return base.FailOnCoroution();
    }

    protected override async Task GoOn()
    {
        if (_currentQuiz++ > 0)
        {
            await base.GoOn();
            return;
        }
        Hit();
        // The joy is over before the next question comes.
        friend.State.Set(0, rest, loop: true);
        QuizItemObjAllActive(false, ChangeSeconds);
        await Pause(SecondsToNext);
        (mood, question, thanks) = (Mood.Sad, sadQuestion, relief);
        foreach (var item in quizItemObjList.Cast<ToldAnswer>())
            item.reply = item == Glad ? gladReply : neitherReply;
        answerIndex = sadIndex;
        friend.Feel(mood);
        SoundLoader.PlaySfxFromKey(AnswerEffect);
        QuizItemObjAllActive(true, ChangeSeconds);
        GiveTask(question);
    }

    /// <summary>The friend is happy as long as one speaks about it.</summary>
    private void Rejoice(string animation)
    {
        SoundLoader.PlaySfxFromKey(joySound);
        var joy = friend.State.Set(0, animation, loop: true);
        if (repeatsJoy)
            joy.Complete += _ => SoundLoader.PlaySfxFromKey(joySound);
    }

    private BaseClickItem Glad => quizItemObjList.Find(static item => item.index == 0)!;
}
