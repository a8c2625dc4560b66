namespace Tovana.Contents.Logic.LD606;

/// <summary>Five little ones who look for their twins. The others differ less and less.</summary>
public sealed class LD606Scene : Lecture
{
    private const float HeroX = -470, HeroY = -262, Size = 0.9f, Low = -392, Depth = 330;
    private const int HeroOrder = 30, HiddenOrder = 35, BankOrder = 40;

    private static readonly Look
        s_orange = new("boy", Color.Rgb(0xFF9A3D)) { Ears = Ears.Antenna, InnerEar = Color.Rgb(0xFFE27A) },
        s_pink = new("girl", Color.Rgb(0xF58BB8)) { Ears = Ears.Long },
        s_blue = new("boy", Color.Rgb(0x5BA8F0)) { Ears = Ears.Horns, InnerEar = Color.Rgb(0xFFE3A6), Scarf = Colors.Red },
        s_yellow = new("girl", Color.Rgb(0xFFD24D)) { Ears = Ears.Tuft, HasGlasses = true },
        s_green = new("boy", Color.Rgb(0x7CCB5A)) { Ears = Ears.Antenna, InnerEar = Color.Rgb(0xFF8A5C), Scarf = Colors.Purple, Patches = Color.Rgb(0x3F8F3A) };

    private static readonly Round[] s_rounds =
    [
        new(Backdrops.Garden, 0x5DB356, false, LD606_SoundKey.appearMale, LD606_SoundKey.narr, LD606_SoundKey.smile0,
            [(s_orange with { Fur = Color.Rgb(0x9B7BE0), Arms = Color.Rgb(0x9B7BE0) }, LD606_SoundKey.purple0), (s_orange, null), (s_orange with { Fur = Color.Rgb(0x63C58E), Arms = Color.Rgb(0x63C58E) }, LD606_SoundKey.green0)]),
        new(Backdrops.Beach, 0xF3D9A0, true, LD606_SoundKey.appearFemale, LD606_SoundKey.ask1, LD606_SoundKey.smile1,
            [(s_pink with { Ears = Ears.Floppy }, LD606_SoundKey.floppy1), (s_pink with { Ears = Ears.Round }, LD606_SoundKey.round1), (s_pink, null)]),
        new(Backdrops.Park.In(Season.Autumn), 0xDE8A3A, false, LD606_SoundKey.hello2, LD606_SoundKey.ask2, LD606_SoundKey.smile2,
            [(s_blue, null), (s_blue with { Scarf = Colors.Yellow }, LD606_SoundKey.yellow2), (s_blue with { Scarf = null }, LD606_SoundKey.none2)]),
        new(Backdrops.SnowField, 0xF2F8FF, true, LD606_SoundKey.hello3, LD606_SoundKey.ask3, LD606_SoundKey.smile3,
            [(s_yellow with { HasGlasses = false }, LD606_SoundKey.glasses3), (s_yellow, null), (s_yellow with { Ears = Ears.Horns }, LD606_SoundKey.horns3)]),
        new(Backdrops.Meadow.At(Daytime.Night), 0x3E7A62, false, LD606_SoundKey.hello4, LD606_SoundKey.ask4, LD606_SoundKey.smile4,
            [(s_green with { Scarf = Colors.Orange }, LD606_SoundKey.scarf4), (s_green with { Patches = null }, LD606_SoundKey.eyes4), (s_green, null), (s_green with { Ears = Ears.Spikes }, LD606_SoundKey.spikes4)]),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        foreach (var round in s_rounds)
            scene.Stage<LD606_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                var bank = LD606_Bank.Draw(Color.Rgb(round.Bank), round.IsSmooth);
                stage.Node.Picture(bank, new(0, LD606_Bank.Top - (bank.Size.Y / 2)), order: BankOrder);
                stage.hero = stage.Node.Figure(Cast.Of(Array.Find(round.Friends, static friend => friend.Reason is null).Look), new(HeroX, HeroY), Size, HeroOrder);
                var (from, apart) = round.Friends.Length == 4 ? (-130f, 240f) : (-60f, 310f);
                foreach (var (i, (look, reason)) in Game.Current.Random.Shuffle(round.Friends).Index())
                {
                    var friend = stage.Node.Figure(Cast.Of(look with { Name = "lookalike" }), new(from + (i * apart), Low), Size, HiddenOrder);
                    friend.Node.Area(new(230, 260), new(0, 250));
                    var popUp = PopUp.Add(friend, Depth);
                    (popUp.isCaughtOnTheWay, popUp.pace, popUp.startledSeconds) = (true, (0.8f, 0.8f, 1, 1), 0.5f);
                    stage.Add(popUp, reason);
                }
                (stage.hi, stage.question, stage.smile) = (round.Hi, round.Question, round.Smile);
            });
    }

    /// <param name="Where">The place.</param>
    /// <param name="Bank">The colour of what they hide behind.</param>
    /// <param name="IsSmooth">Whether that is sand or snow.</param>
    /// <param name="Hi">Is said at first.</param>
    /// <param name="Question">The task.</param>
    /// <param name="Smile">The twins are together.</param>
    /// <param name="Friends">Each wrong one with its reason.</param>
    private sealed record Round(Backdrop Where, uint Bank, bool IsSmooth, string Hi, string Question, string Smile, (Look Look, string? Reason)[] Friends);
}
