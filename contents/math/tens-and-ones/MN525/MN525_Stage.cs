using Tovana.Common.Script.BaseFramework.Cameras;
using Tovana.Contents.Math.MN525.Scripts;
using Tovana.Modules.Houses;

namespace Tovana.Contents.Math.MN525;

/// <summary>A parcel for one house: the child drives there, and meets its neighbours, one less and one more.</summary>
public sealed class MN525_Stage : CustomShareDataStage<MN525_Count>, IKnowsNextMoves
{
    private const float DriveSeconds = 0.3f;
    private const int First = 0, Last = 20, Row = 10;

    private static readonly Vector3 s_besideHouse = new(197, -186, 0), s_atDoor = new(104, -92, 0);

    public HouseMap map = null!;
    public Node car = null!, parcel = null!, order = null!;
    public Node[] joySticks = [];
    public Numeral number = null!;
    public int round;

    private int _answer, _current = MN525_Count.Start, _presses;

    private static Camera Camera => Game.Current.Screen.MainCamera!;

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        _answer = customShareData.AnswerOf(round);
        number.Show(_answer);
        foreach (var arrow in joySticks)
            WhenTapped(arrow, () => Press(arrow).Forget());
        foreach (var house in map.Houses)
        {
            house.Node.Area(new(210));
            WhenTapped(house.Node, () => Answer().Forget()).ClickPredicate += (_, _) => house.Number == _current;
        }
        Begin().Forget();
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (Interact is not { CanInteract: true })
            return [];
        var way = _answer - _current;
        return [new Move.Tap(way == 0 ? map[_current].Node : joySticks[(_answer - 1) / Row != (_current - 1) / Row ? (way > 0 ? 3 : 2) : way > 0 ? 1 : 0])];
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (_current != _answer && (await Wait.Seconds(SoundLoader.PlayFromKey(MN525_SoundKey.kr_mn622_na_06), token) || await Wait.Seconds(SpokenNumber.Say(_answer), token)))
            return;
        await ShowNextMove(token);
    }

    protected override void OnCreate()
    {
        foreach (var thing in joySticks.Append(order).Append(parcel))
            thing.IsSwitchedOn = false;
        car.Position = map[_current].Node.Position + s_besideHouse;
        map.Look(round == 0 ? map.Above : map.Near(_current));
    }

    private async Task Begin()
    {
        if (round == 0)
        {
            SoundLoader.PlaySfxFromKey(MN525_SoundKey.mn622_map);
            await Pause(1);
            await Camera.GoTo(map.Near(_current)).Finished(Visit).OrThrow();
        }
        ShowOnly(_current);
        foreach (var thing in joySticks.Append(order))
            thing.IsSwitchedOn = true;
        SoundLoader.PlaySfxFromKey(MN525_SoundKey.mn622_number);
        await Say(MN525_SoundKey.kr_mn622_na_04);
        await Pause(SpokenNumber.Say(_answer));
        await Say(MN525_SoundKey.kr_mn622_na_05);
        OpenTurn();
    }

    private async Task Press(Node arrow)
    {
        var to = _current + arrow.Name switch { "left" => -1, "right" => 1, "up" => -Row, _ => Row };
        arrow.Pulse(1.15f);
        if (to % Row is 0 or 1 || to is <= First or >= Last)
        {
            SoundLoader.PlaySfxFromKey(MN525_SoundKey.mn622_error_a);
            return;
        }
        SoundLoader.PlaySfxFromKey(MN525_SoundKey.mn622_click);
        await Drive(to);
    }

    private async Task Drive(int to)
    {
        var press = ++_presses;
        _current = to;
        ShowOnly(to);
        var place = map[to].Node.Position;
        Game.Tweens.Kill(Camera.Node);
        Game.Tweens.Kill(car);
        Camera.Node.MoveTo(place with { Z = Camera.Node.Position.Z }, DriveSeconds);
        car.MoveTo(place + s_besideHouse, DriveSeconds);
        await Pause(SpokenNumber.Say(to));
        if (press != _presses || to != _answer)
            return;
        SoundLoader.PlaySfxFromKey(MN525_SoundKey.mn622_find);
        await Say(MN525_SoundKey.kr_mn622_na_11);
    }

    private async Task Answer()
    {
        _presses++;
        if (_current != _answer)
        {
            SoundLoader.PlaySfxFromKey(MN525_SoundKey.mn622_wrong);
            order.Pulse(1.2f);
            if (Miss())
                await Drive(_answer);
            return;
        }
        Interact!.CanInteract = false;
        Hit();
        foreach (var arrow in joySticks)
            arrow.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(MN525_SoundKey.mn622_answer);
        parcel.IsSwitchedOn = true;
        parcel.MoveTo(map[_answer].Node.Position + s_atDoor, 0.7f).From(car.Position).Ease(Ease.OutBack);
        Node.Effect(Particles.Confetti, order: 50).PlayOnce(map[_answer].Node.Position);
        await Say(MN525_SoundKey.kr_mn622_na_08);
        await Meet(_answer);
        await Say(MN525_SoundKey.kr_mn622_na_09);
        await Meet(_answer - 1);
        await Say(MN525_SoundKey.kr_mn622_na_10);
        await Meet(_answer + 1);
        await Say(MN525_SoundKey.kr_mn622_na_12);
        CompleteStage();
    }

    private Task Meet(int house)
    {
        map[house].Show(isKnown: true);
        map[house].Node.Pulse(1.25f);
        return Pause(SpokenNumber.Say(house) + 0.3f);
    }

    private void ShowOnly(int known)
    {
        foreach (var house in map.Houses)
            house.Show(house.Number == known);
    }
}
