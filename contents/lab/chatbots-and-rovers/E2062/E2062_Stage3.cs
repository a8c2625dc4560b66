/*
 * Runs the chat in which the robot is tried out: after a film the child presses start, and robot
 * and guest write in turn, the robot from categorySelect and the guest mostly from the cards that
 * the child presses. Run repeats this until the tick is chosen at the end. Chat fixes the order of
 * the messages, and Choose shows a set of cards and gives the position of the pressed one.
 * categorySelect has to be filled before the robot speaks, otherwise it says the first answer for
 * each moment.
 */
using static Tovana.Contents.EXP.Message.EXPMessageSlot.Anchor;

namespace Tovana.Contents.Exp.E2062;

/// <summary>A guest chats with the robot, which says what the child has chosen. The child writes the guest's answers, as often as it likes.</summary>
public sealed class E2062_Stage3 : FennikExpStage
{
    private const float Below = 300, SlideSeconds = 1, BreathSeconds = 0.5f, RestSeconds = 1;

    /// <summary>Which answer the child has chosen for each moment.</summary>
    public int[] categorySelect = new int[AnswerGroup.All.Count];

    public EXPMessageManager messageManager = null!;
    public FilmButtons buttons = null!;

    /// <summary>Begins a chat.</summary>
    public Node startClick = null!;

    /// <summary>What the guest can write, and how it goes on at the end: the tick first, then once more.</summary>
    public Node[] selectCakeClick = [], selectCountClick = [], resultClicks = [];
    public ParticleSystem clearEffect = null!;

    protected override void OnCreate()
    {
        // Everything starts hidden; Run shows the start button and Choose the cards, each only
        // when it is needed.
        foreach (var button in selectCakeClick.Concat(selectCountClick).Concat(resultClicks).Append(startClick))
            button.IsSwitchedOn = false;
    }

    protected override Func<Storyboard> FirstFilm => RobotStory.IsReady;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        await ChangeScene(() =>
        {
            expShare.EndVideo(0);
            startClick.IsSwitchedOn = true;
        });
        SoundLoader.PlayBgm(E2062_SoundKey.BGM003);
        for (var isFirst = true; ; isFirst = false)
        {
            await Pause(BreathSeconds);
            if (isFirst)
                GiveTask(E2062_SoundKey.kr_E2062_bi_01);
            // Set anew in each round, since the pop for the cards and result buttons stays on
            // after the chat.
            buttons.sound = E2062_SoundKey.c0162_02_maptile_02;
            await buttons.Press(E2062_SoundKey.kr_E2062_bi_01, Visit, startClick);
            buttons.sound = E2062_SoundKey.c0262_01_waterpop;
            await ChangeScene(() =>
            {
                startClick.IsSwitchedOn = false;
                messageManager.Show();
            });
            await Chat();
            // 0 is the tick; the other button leads to a new round with the same answers of the
            // robot.
            if (await Choose(resultClicks, E2062_SoundKey.kr_E2062_bi_02) == 0)
                break;
            await ChangeScene(() => (messageManager.Node.IsSwitchedOn, startClick.IsSwitchedOn) = (false, true));
        }
        await Pause(BreathSeconds);
        clearEffect.PlayOnce();
        SoundLoader.PlaySfxFromKey(E2062_SoundKey.mn509_01_clear);
        await Pause(BreathSeconds);
        await Say(E2062_SoundKey.kr_E2062_bi_03);
        await Pause(RestSeconds);
        CompleteStage();
    }

    private async Task Chat()
    {
        await RobotSays(0);
        await RobotSays(1);
        var cake = await WriteBack(selectCakeClick, GuestAnswers.Cakes);
        await RobotSays(2);
        await WriteBack(selectCountClick, GuestAnswers.Counts(cake.Looks[0]));
        await RobotSays(3, cake.Looks[0]);
        // RobotSays has already waited 0.5 seconds, so this makes it 1 in all before the guest
        // thanks.
        await Pause(RestSeconds - BreathSeconds);
        await Send(GuestAnswers.ThankYou);
    }

    /// <param name="ordered">The cake that comes, whichever was on the card; null as long as none does.</param>
    private async Task RobotSays(int moment, Picture? ordered = null)
    {
        var answer = AnswerGroup.All[moment].Answers[categorySelect[moment]];
        // Puts the ordered cake in place of the chocolate one: an answer with chocolate cake and
        // running shoe shows strawberry cake and shoe when strawberry was ordered. In the earlier
        // moments ordered is null, and the pictures stay as they are.
        await messageManager.OnAddItem(Left, answer.Line, Visit, [.. answer.Looks.Select(look => look == CafeCakes.Chocolate ? ordered ?? look : look)]);
        await Pause(BreathSeconds);
    }

    private async Task<Answer> WriteBack(Node[] cards, IReadOnlyList<Answer> answers)
    {
        messageManager.ShowBalloon(Right);
        // Painted before Choose shows them. Card and answer are paired by position, so the
        // position that Choose gives also finds the answer.
        foreach (var (card, look) in cards.Zip(answers))
            card.Get<SpriteRenderer>()!.Sprite = new Sprite(look.ToCard(Colors.Green, GuestAnswers.CardSize(answers.Count)));
        var answer = answers[await Choose(cards, E2062_SoundKey.WriteBack)];
        await Send(answer);
        return answer;
    }

    private Task Send(Answer answer) => messageManager.OnAddItem(Right, answer.Line, Visit, answer.Looks);

    private async Task<int> Choose(Node[] cards, string task)
    {
        foreach (var card in cards)
        {
            var home = card.LocalPosition;
            card.IsSwitchedOn = true;
            // A result button with its home at y -200 starts at -500 and slides up from there.
            card.LocalPosition = home - new Vector3(0, Below, 0);
            card.MoveLocalTo(home, SlideSeconds).Ease(Ease.OutBack);
        }
        GiveTask(task);
        var chosen = await buttons.Press(task, Visit, cards);
        foreach (var card in cards)
            card.IsSwitchedOn = false;
        return Array.IndexOf(cards, chosen);
    }
}
