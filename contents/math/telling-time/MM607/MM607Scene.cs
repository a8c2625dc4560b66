using Tovana.Modules.Pabbo;

namespace Tovana.Contents.Math.MM607;

/// <summary>The clock in the park has lost its numbers. They come back by parachute, a few at a time.</summary>
public sealed class MM607Scene : Lecture
{
    private const string Film = "MM607_MOV0";

    private const float SilkSize = 190;

    private static readonly Vector2 s_clock = new(-235, -5);

    /// <summary>The places of those that float down, at the right of the clock.</summary>
    private static readonly Vector2[] s_air = [new(330, 60), new(570, -20), new(330, -310), new(570, -390)];

    /// <summary>The first ones have a place on the clock; the last one is none of its numbers. Along a clock that is still empty nobody can count.</summary>
    private static readonly (int[] Numbers, int Stranger, string Task, string Clear, string Misplaced)[] s_rounds =
    [
        ([12], 0, MM607_SoundKey.kr_mm607_na_01_b, MM607_SoundKey.kr_mm607_na_04_b, MM607_SoundKey.WrongPlace),
        ([3, 6], 13, MM607_SoundKey.kr_mm607_na_03_b, MM607_SoundKey.kr_mm607_na_06_b, MM607_SoundKey.WrongSide),
        ([9, 1, 2], 0, MM607_SoundKey.kr_mm607_na_05_b, MM607_SoundKey.kr_mm607_na_08_b, MM607_SoundKey.WrongQuarter),
        ([4, 5, 7], 15, MM607_SoundKey.kr_mm607_na_07_b, MM607_SoundKey.kr_mm607_na_10_b, MM607_SoundKey.WrongPlace),
        ([8, 10, 11], 13, MM607_SoundKey.kr_mm607_na_09_b, MM607_SoundKey.kr_mm607_na_12_b, MM607_SoundKey.WrongPlace),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 12);

    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>> { [Film] = ParachuteFilm.Tell };

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, VideoShareData, StageBase>(Code);
        scene.Stage<VideoStage>(static film => film.videoInfo = new(Film));
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<MM607_Stage>(stage =>
            {
                Backdrops.Park.AddTo(stage.Node).Follow();
                stage.Node.Picture(ParkClock.Look, s_clock + new Vector2(0, ParkClock.Sunk), order: 5);
                foreach (var number in s_rounds.Take(i).SelectMany(static before => before.Numbers))
                    stage.Node.Picture(ParkClock.Number(number), s_clock + ParkClock.PlaceOf(number), ParkClock.NumberSize, order: 12);
                stage.places = [.. round.Numbers.Select(number => Gap(stage.Node, number))];
                stage.choices = [.. round.Numbers.Append(round.Stranger).Zip(Game.Current.Random.Shuffle(s_air), (number, at) => Jumper(stage.Node, number, at))];
                stage.answers = [.. round.Numbers.Select(number => stage.choices.Find(choice => choice.Name == $"{number}")!)];
                (stage.task, stage.clear, stage.misplaced) = (round.Task, round.Clear, round.Misplaced);
                stage.hands = [.. new[] { Things.HourHand(), Things.MinuteHand() }.Select(hand => stage.Node.Picture(hand, s_clock, hand.Size.Y * ParkClock.HandSize, order: 14).Node)];
                stage.particleFirework = stage.Node.Effect(Particles.Firework, at: new(0, -300), order: 90);
            });
    }

    private static DropPlace Gap(Node stage, int number)
    {
        var gap = stage.Picture(ParkClock.Gap, s_clock + ParkClock.PlaceOf(number), ParkClock.NumberSize, order: 11).Node;
        gap.Name = $"place of {number}";
        gap.Area(new(ParkClock.NumberSize + 30));
        return gap.Add<DropPlace>();
    }

    /// <summary>A number that hangs on its parachute. Whoever catches it by that has it, too.</summary>
    private static Node Jumper(Node stage, int number, Vector2 at)
    {
        var jumper = stage.Picture(ParkClock.Number(number), at, ParkClock.NumberSize, order: 30).Node;
        jumper.Name = $"{number}";
        jumper.Area(new(ParkClock.NumberSize));
        var chute = Things.Parachute(Colors.Eight[number % Colors.Eight.Count]);
        var silk = jumper.Picture(chute, new(0, 170), SilkSize, order: 29);
        silk.Node.Name = MM607_Stage.Parachute;
        silk.Node.Area(new(SilkSize));
        silk.Node.Add<PabboSwing>(swing => (swing.fAngle, swing.fSpeed, swing.fLerp) = (4, 1.6f, number));
        return jumper;
    }
}
