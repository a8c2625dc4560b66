using Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;
using static Tovana.Lobby.Intro.Script.Intro_SoundKey;

namespace Tovana.Lobby.Intro.Script;

/// <content>The end of the call: everybody comes running, but one.</content>
public sealed partial class Intro_Stage
{
    private const float IrisRadius = 250;

    /// <summary>Where everybody runs: out of the picture, to the child.</summary>
    private static readonly Vector2 s_out = new(-750, -1150);

    private static readonly (int Friend, ChaMoveData[] Way)[] s_ways =
    [
        (0, [new(ChaMoveEnum.Front, s_out)]),
        (6, [new(ChaMoveEnum.Front, s_out)]),
        (5, [new(ChaMoveEnum.Front, s_out)]),
        (Vezo, [new(ChaMoveEnum.Left, new(-500, 120)), new(ChaMoveEnum.Front, s_out)]),
        (Zerodavi, [new(ChaMoveEnum.Right, new(630, 60)), new(ChaMoveEnum.Front, new(650, -200)), new(ChaMoveEnum.Front, s_out)]),
        (2, [new(ChaMoveEnum.Left, new(-500, 107)), new(ChaMoveEnum.Front, s_out)]),
    ];

    private async Task RunOff()
    {
        Act("call_greething2");
        await Say(bimo_narrList_7);
        Act("call_stand");
        _set.Friends[Vezo].spineAnim.State.Set(0, "jump", loop: true);
        await Say(mini_narrList_3);
        _set.Dream.State.TimeScale = 1;
        _set.Dream.State.Add(0, "loop", loop: true);
        _set.Friends[Rudov].moveEndOn = true;
        _set.NoteBook.IsSwitchedOn = false;
        foreach (var (friend, way) in s_ways)
        {
            _set.Friends[friend].Node.SiblingIndex = -1;
            _set.Friends[friend].MoveOn(way).Forget();
        }
        await Wait.Until(() => _set.Friends.TrueForAll(static friend => friend.moveEndOn), Visit);
        await Close();
    }

    /// <summary>One has slept through it all.</summary>
    private async Task Close()
    {
        var sleeper = _set.Friends[Rudov].spineAnim.State;
        _set.Room.Node.ScaleTo(2, 1).Ease(Ease.Linear);
        _set.Room.MoveTo(new(-740, -1550), 1).Ease(Ease.Linear);
        await Pause(1.5f);
        await Say(hurryNarr);
        SoundLoader.PlayFromKey(bubbleEnd);
        After(0.5f, static () => SoundLoader.PlayFromKey(whoosh01)).Forget();
        After(1.2f, static () => SoundLoader.PlayFromKey(whoosh02)).Forget();
        _set.Dream.State.Set(0, "end").Complete += _ => _set.Dream.Node.IsSwitchedOn = false;
        sleeper.PlayOnce("suprise01");
        await Say(rudov_narrList_3);
        await Pause(2);
        var farewell = new TaskCompletionSource();
        introEntry.CompleteEntry(farewell.Task);
        SoundLoader.PlayFromKey(screenout01);
        _set.Iris.Node.IsSwitchedOn = true;
        _set.Iris.RadiusTo(IrisRadius, 3);
        await Pause(3.5f);
        sleeper.Set(0, "greeting", loop: true);
        await Say(rudov_narrList_0);
        SoundLoader.PlayFromKey(screenout02);
        _set.Iris.RadiusTo(0, 1);
        await Pause(1.1f);
        farewell.SetResult();
    }
}
