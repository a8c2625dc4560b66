using Tovana.Common.Script.BaseFramework.Cameras;
using Tovana.Contents.Math.MN606.Scripts;
using Tovana.Modules.Maps;

namespace Tovana.Contents.Math.MN606;

/// <summary>Three houses in a row, of which one or two are missing: the child finds their numbers, and they are built.</summary>
public sealed class MN606_Stage : CustomShareDataStage<MN606_Past>
{
    private const float Raise = 70;
    private const int Row = 10;

    public NumberMap map = null!;

    /// <summary>Three numbers for each missing house.</summary>
    public NumberTray[] trays = [];
    public int[] missing = [], shown = [];
    public int round;

    private int _answer, _built;

    private MapPlace Asked => map[_answer + missing[_built]];

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        foreach (var tray in trays)
            tray.Answered += Judge;
        Begin().Forget();
    }

    protected override void OnCreate()
    {
        _answer = customShareData.TargetOf(round);
        foreach (var tray in trays)
            tray.Node.IsSwitchedOn = false;
        foreach (var house in map.Places)
            house.HidePlate();
        foreach (var place in shown)
            map[_answer + place].Show(isKnown: true);
        foreach (var place in missing)
        {
            map[_answer + place].Build(isBuilt: false);
            map[_answer + place].HidePlate();
        }
        map.Look(round == 0 ? map.Above : map.Near(_answer, Raise));
    }

    private async Task Begin()
    {
        if (round == 0)
        {
            SoundLoader.PlaySfxFromKey(MN606_SoundKey.mn622_map);
            await Pause(1);
            await Game.Screen.MainCamera!.GoTo(map.Near(_answer, Raise)).Finished(Visit).OrThrow();
        }
        await Ask(MN606_SoundKey.kr_mn624_na_01);
        OpenTurn();
    }

    /// <summary>Offers the right number between two others of the same row.</summary>
    private async Task Ask(string line)
    {
        var right = Asked.Number;
        var first = (right - 1) / Row * Row;
        var wrong = Game.Random.Shuffle(Enumerable.Range(first + 1, Row).Where(number => number != right && !shown.Concat(missing).Contains(number - _answer)));
        // Only the plot that is asked for has a question mark.
        Asked.Show(isKnown: false);
        Asked.Node.Area(new(300, 290));
        trays[_built].Offer(right, wrong.Take(2), Asked.Node);
        SoundLoader.PlaySfxFromKey(MN606_SoundKey.mn622_number);
        Asked.Node.Pulse(1.15f, 0.5f, 2);
        await Say(line);
    }

    private void Judge(MN606_Item item, bool isRight)
    {
        if (isRight)
        {
            Build(item).Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(MN606_SoundKey.mn622_wrong);
        MissAndHelp();
    }

    private async Task Build(MN606_Item item)
    {
        Interact!.CanInteract = false;
        Hit();
        await Pause(MathF.Max(0.5f, SpokenNumber.Say(item.num)));
        item.Node.IsSwitchedOn = trays[_built].Node.IsSwitchedOn = false;
        Asked.Build(isBuilt: true);
        Asked.Node.Pulse(1.2f);
        SoundLoader.PlaySfxFromKey(MN606_SoundKey.mn622_answer);
        Node.Effect(Particles.Stars, order: 50).PlayOnce(Asked.Node.Position);
        await Pause(1);
        if (++_built < missing.Length)
        {
            await Ask(MN606_SoundKey.NextHouse);
            Interact.CanInteract = true;
            return;
        }
        await Say(MN606_SoundKey.kr_mn622_na_11);
        for (var number = _answer - 1; number <= _answer + 1; number++)
        {
            map[number].Node.Pulse(1.2f);
            await Pause(SpokenNumber.Say(number) + 0.2f);
        }
        await Say(MN606_SoundKey.kr_mn622_na_12);
        CompleteStage();
    }
}
