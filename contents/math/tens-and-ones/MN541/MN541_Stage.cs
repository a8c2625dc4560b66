using Tovana.Common.Script.BaseFramework.Cameras;
using Tovana.Contents.Math.MN541.Scripts;
using Tovana.Modules.Choices;

namespace Tovana.Contents.Math.MN541;

/// <summary>Islands in a row, some without a number: the child brings them, one after the other.</summary>
public sealed class MN541_Stage : StageBase
{
    private const float FlySeconds = 1.2f, Above = 700;

    public Dictionary<int, Island> islands = [];

    /// <summary>The numbers that are missing, in the order in which they are asked for, and the cards for each.</summary>
    public int[] asked = [];
    public NumberTray[] trays = [];

    /// <summary>Floats down to where a number was found, below a balloon.</summary>
    public Node hero = null!, parachute = null!;
    public bool isFoggy;

    private int _found;

    private Island Current => islands[asked[_found]];

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        foreach (var tray in trays)
            tray.Answered += Judge;
        Begin().Forget();
    }

    protected override void OnCreate()
    {
        hero.IsSwitchedOn = false;
        foreach (var tray in trays)
            tray.Node.IsSwitchedOn = false;
        foreach (var number in asked)
            islands[number].Number.Show("");
        var camera = Game.Screen.MainCamera!;
        camera.Node.Position = new(IsFirstStage ? 2057 : Current.Node.Position.X, 0, camera.Node.Position.Z);
    }

    private async Task Begin()
    {
        if (IsFirstStage)
        {
            await Say(MN541_SoundKey.kr_mn643_na2_03);
            await Game.Screen.MainCamera!.GoTo(new(new(Current.Node.Position.X, 0), Seconds: 3)).Finished(Visit).OrThrow();
            await Say(MN541_SoundKey.kr_mn541_na2_02);
        }
        if (isFoggy)
        {
            SoundLoader.PlaySfxFromKey(MN541_SoundKey.mn642_smog2);
            foreach (var number in asked.Skip(1))
                islands[number].Cover().Forget();
        }
        Ask();
        await Say(isFoggy ? MN541_SoundKey.FogTask : MN541_SoundKey.kr_mn541_na2_03);
        OpenTurn();
    }

    private void Ask()
    {
        var right = asked[_found];
        var island = Current;
        island.Number.Ask();
        if (island.IsCovered)
            island.Cover(isCovered: false).Forget();
        island.Node.Area(new(280, 300));
        var wrong = Game.Random.Shuffle(Enumerable.Range(System.Math.Max(0, right - 4), 9).Where(number => number != right && number <= 20)).Take(3);
        trays[_found].Offer(right, wrong, island.Node);
    }

    private void Judge(NumberCard item, bool isRight)
    {
        if (isRight)
        {
            Land(item).Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(MN541_SoundKey.c0162_04_boing);
        MissAndHelp();
    }

    private async Task Land(NumberCard item)
    {
        Interact!.CanInteract = false;
        Hit();
        SoundLoader.PlaySfxFromKey(MN541_SoundKey.mn417_touchon_1);
        await Pause(MathF.Max(0.5f, SpokenNumber.Say(item.num)));
        item.Node.IsSwitchedOn = trays[_found].Node.IsSwitchedOn = false;
        Current.Number.Show(item.num);
        Current.Node.Pulse(1.15f);
        if (!isFoggy || _found == asked.Length - 1)
        {
            SoundLoader.PlaySfxFromKey(MN541_SoundKey.mn621_move1);
            hero.IsSwitchedOn = parachute.IsSwitchedOn = true;
            hero.MoveTo(Current.Landing.Position, FlySeconds).From(Current.Landing.Position + new Vector3(0, Above, 0)).Ease(Ease.OutQuad);
            await Pause(FlySeconds);
            parachute.IsSwitchedOn = false;
            await Pause(0.4f);
        }
        if (++_found == asked.Length)
        {
            Node.Effect(Particles.Confetti, order: 50).PlayOnce(hero.Position);
            SoundLoader.PlaySfxFromKey(MN541_SoundKey.mn401_02_stageclear);
            await Say(MN541_SoundKey.kr_mn630_na2_09);
            CompleteStage();
            return;
        }
        await Game.Screen.MainCamera!.GoTo(new(new(Current.Node.Position.X, 0), Seconds: 0.7f)).Finished(Visit).OrThrow();
        Ask();
        Interact.CanInteract = true;
    }
}
