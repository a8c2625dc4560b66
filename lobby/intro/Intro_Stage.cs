using Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;
using Tovana.Common.Script.BaseFramework.Lecture.Play;
using static Tovana.Lobby.Intro.Script.Intro_SoundKey;

namespace Tovana.Lobby.Intro.Script;

/// <summary>
/// A telephone rings. The child answers, Bimo asks to be friends and shows all the others, who answer when they are touched. When the
/// child hangs up, they come running.
/// </summary>
public sealed partial class Intro_Stage : StageBase, IKnowsNextMoves
{
    private const int FriendsToMeet = 4, Zerodavi = 1, Vezo = 3, Rudov = 4;
    private const float PopSeconds = 0.95f, PopFrom = 0.9f, MoveSeconds = 0.5f;

    public IntroEntry introEntry = null!;

    private readonly List<int> _met = [];
    private IntroSet _set = null!;
    private Node? _phonebell;
    private CancellationTokenSource? _counting;
    private int _step, _touched = -1;
    private bool _takesTouches;

    private Intro_Cha Bimo => _set.Friends[0];

    public override void Dispose()
    {
        StopCounting();
        base.Dispose();
    }

    /// <summary>What the phone waits for now.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _step switch
    {
        _ when !Interact!.CanInteract => [],
        0 => [new Move.Tap(_set.Answer)],
        1 => [new Move.Tap(_set.Likes[0].Node)],
        _ when _set.HangUp.Node.IsActive => [new Move.Tap(_set.HangUp.Node)],
        _ => _set.Friends.Skip(1).Append(Bimo).Where(friend => !_met.Contains(friend.index) && !friend.animPlaying).Select(static friend => new Move.Tap(friend.Node.Find<Button>()!.Node)),
    };

    protected override async Task Run()
    {
        _phonebell = SoundLoader.PlaySfxLoopFromKey(phonebellloop);
        LetTouch();
        await Pause(2);
        if (_step == 0)
            SoundLoader.PlayFromKey(ringNarr);
    }

    protected override void OnCreate() => _set = new IntroSet(Node, () => Answer(), Like, Touch, HangUp);

    protected override void OnDestroy() => StopRinging();

    protected override Task OnNoReactionGuideStart(CancellationToken token)
    {
        SoundLoader.PlayFromKey(_step switch
        {
            0 => ringNarr,
            1 => bimo_narrList_2,
            _ => _set.HangUp.Node.IsActive ? hangUpNarr : clikcGaidNarr,
        });
        return ShowNextMove(token);
    }

    private void Answer()
    {
        if (_step != 0)
            return;
        SoundLoader.StopNarration();
        SoundLoader.PlayFromKey(callBtnClick);
        _set.Ringing.IsSwitchedOn = false;
        Talk().Forget();
    }

    /// <summary>Bimo says hello and asks a question that has no wrong answer.</summary>
    private async Task Talk()
    {
        _step = 1;
        RestTouches();
        StopRinging();
        await Pause(0.2f);
        _set.Call.Node.IsSwitchedOn = true;
        Frame(-10, new(140, 190));
        await Pause(0.5f);
        Act("call_greething2");
        _set.Name.Alpha = 1;
        await Say(bimo_narrList_0);
        Act("call_stand");
        await Pause(1);
        Act("call_talk");
        await Say(bimo_narrList_1);
        Act("call_wink", loop: false);
        await Pause(1);
        Act("call_stand3", loop: false);
        After(2.3f, () => Act("call_talk")).Forget();
        await Say(bimo_narrList_2);
        Act("call_stay");
        Frame(50, new(140, 300));
        await Pause(1);
        SoundLoader.PlayFromKey(choiseBtnOn);
        foreach (var like in _set.Likes)
            Pop(like.Node);
        LetTouch();
    }

    private void Like()
    {
        if (_step != 1)
            return;
        _step = 2;
        RestTouches();
        SoundLoader.PlayFromKey(choise);
        Act("call_stand");
        MeetFriends().Forget();
    }

    /// <summary>Bimo steps aside, and everybody is there.</summary>
    private async Task MeetFriends()
    {
        await Pause(0.2f);
        foreach (var like in _set.Likes)
            like.Node.IsSwitchedOn = false;
        await Pause(1);
        _set.Dream.Node.IsSwitchedOn = true;
        _set.Dream.State.Set(0, "start", loop: true);
        _set.Dream.State.TimeScale = 0;
        SoundLoader.PlayBgm(0);
        Frame(-5, new(100, 190));
        _set.Room.Node.ScaleTo(0.85f, MoveSeconds).Ease(Ease.Linear);
        _set.Room.MoveTo(new(0, -480), MoveSeconds).Ease(Ease.Linear);
        Bimo.Node.ScaleTo(Bimo.Node.LocalScale * 0.85f, MoveSeconds).Ease(Ease.Linear);
        Bimo.spineAnim.Rect.MoveTo(new(-390, -600), MoveSeconds).Ease(Ease.Linear);
        await Pause(0.5f);
        foreach (var friend in _set.Friends.Skip(1))
            friend.Appear();
        _takesTouches = true;
        Act("call_greething2");
        Bimo.AnimDelaySet(2.5f);
        await Say(bimo_narrList_3);
        await Pause(1.5f);
        LetTouch();
        // Whoever has touched somebody already knows.
        if (_met.Count == 0)
            SoundLoader.PlayFromKey(clikcGaidNarr);
    }

    private void Touch(int friend)
    {
        if (_step != 2 || !_takesTouches || _set.Friends[friend].animPlaying)
            return;
        Interact!.ClickInteraction();
        _touched = friend;
        Hush();
        var answer = _set.Friends[friend].RandomAction();
        if (friend == Zerodavi && answer == 1)
            Count().Forget();
        if (!_met.Contains(friend))
            _met.Add(friend);
        foreach (var line in IntroLines.Of(friend, answer))
            After(line.Delay, () =>
            {
                if (line.IsCertain || (_step == 2 && _touched == friend))
                    SoundLoader.PlayFromKey(line.Key);
            }).Forget();
        if (_met.Count == FriendsToMeet && !_set.HangUp.Node.IsSwitchedOn)
            OfferToHangUp().Forget();
    }

    private async Task OfferToHangUp()
    {
        await Pause(1);
        if (_step != 2 || _set.HangUp.Node.IsSwitchedOn)
            return;
        Pop(_set.HangUp.Node);
        await Wait.Until(static () => !SoundManager.Instance.IsPlayingNar, Visit);
        if (_step == 2)
            SoundLoader.PlayFromKey(hangUpNarr);
    }

    /// <summary>Numbers appear on the board while they are counted.</summary>
    private async Task Count()
    {
        StopCounting();
        var token = (_counting = CancellationTokenSource.CreateLinkedTokenSource(Visit)).Token;
        foreach (var number in _set.Numbers)
            number.Color = number.Color.WithAlpha(0);
        await Wait.Seconds(0.3f, token);
        foreach (var (i, number) in _set.Numbers.Index())
        {
            await Wait.Seconds(i switch { 0 => 0.3f, 1 => 0.8f, _ => 0.5f }, token);
            number.FadeTo(1, 0.3f);
        }
    }

    private void StopCounting()
    {
        _counting?.Cancel();
        _counting?.Dispose();
        _counting = null;
    }

    private void HangUp()
    {
        if (_step != 2)
            return;
        _step = 3;
        RestTouches();
        foreach (var friend in _set.Friends)
            friend.Rest();
        StopCounting();
        foreach (var number in _set.Numbers)
        {
            Game.Tweens.Kill(number);
            number.Color = number.Color.WithAlpha(1);
        }
        Hush();
        SoundLoader.PlayFromKey(callBtnClick);
        _set.HangUp.Node.IsSwitchedOn = false;
        RunOff().Forget();
    }

    private void Act(string animation, bool loop = true) => Bimo.spineAnim.State.Set(0, animation, loop);

    /// <summary>Gives the picture of the call this height and these edges.</summary>
    private void Frame(float y, Vector2 edges)
    {
        _set.Call.Rect.MoveYTo(y, MoveSeconds);
        _set.Call.Rect.SizeTo(_set.Size - edges, MoveSeconds);
    }

    private static void Pop(Node button)
    {
        (button.IsSwitchedOn, button.LocalScale) = (true, new(PopFrom));
        button.ScaleTo(1, PopSeconds).Ease(Ease.OutElastic);
    }

    private void LetTouch()
    {
        OpenTurn();
    }

    private void RestTouches()
    {
        Interact!.CanInteract = false;
        NoReactionGuide!.StopDelayGuide();
    }

    private static void Hush()
    {
        SoundLoader.StopNarration();
        SoundManager.Instance.StopSfx();
    }

    private void StopRinging()
    {
        if (_phonebell.Alive())
            _phonebell.Destroy();
        _phonebell = null;
    }

    private async Task After(float seconds, Action action)
    {
        await Pause(seconds);
        action();
    }
}
