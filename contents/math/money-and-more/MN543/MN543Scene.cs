/*
 * Builds one MN543_Stage for each row of a table of rounds: backdrop, rack, shuffled trays, the
 * eater with its drop place, and the bubble with the wanted number. All that the stage plays with
 * is handed over through its public fields here; the stage then runs the round by itself.
 */
namespace Tovana.Contents.Math.MN543;

/// <summary>Bimo is hungry, and wants twelve to eighteen buns. One tray on the baker's rack has just as many.</summary>
public sealed class MN543Scene : Lecture
{
    private const float RackX = 285, BimoX = -430, Floor = -470, RowHeight = 232;

    /// <summary>
    /// Number has to be among Trays, as the stage finds the right tray by its count and throws when
    /// there is none. The first round has two Task keys, one said beforehand and one given as the
    /// task; the others need just one.
    /// </summary>
    private static readonly (int Number, int[] Trays, Backdrop Where, Color Rack, string[] Task, string Result)[] s_rounds =
    [
        (12, [15, 12], Backdrops.Cafe, Colors.Blue, [MN543_SoundKey.kr_mn543_na2_01, MN543_SoundKey.kr_mn543_na2_02], MN543_SoundKey.kr_mn526_na2_07),
        (14, [14, 11, 17], Backdrops.Park, Colors.Red, [MN543_SoundKey.kr_mn543_na2_03], MN543_SoundKey.kr_mn526_na2_08),
        (15, [12, 18, 15], Backdrops.Beach, Colors.Green, [MN543_SoundKey.kr_mn543_na2_04], MN543_SoundKey.kr_mn621_na_14),
        (18, [16, 18, 13], Backdrops.Kitchen.At(Daytime.Night), Colors.Purple, [MN543_SoundKey.kr_mn543_na2_05], MN543_SoundKey.kr_mn526_na2_10),
    ];

    protected override void Build()
    {
        var scene = GameScene.Begin(Code, Color.Rgb(0xFFD9A8));
        foreach (var round in s_rounds)
            scene.Stage<MN543_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.count, stage.task, stage.result) = (round.Number, round.Task, round.Result);
                var rack = Things.Cupboard(round.Trays.Length, MN543_Tray.Width + 90, RowHeight, round.Rack);
                stage.Node.Picture(rack, new(RackX, Floor + (rack.Size.Y / 2)), order: 5);
                // Row 0 is the lowest, at Floor + 120 = -350, and the next ones are at -118 and
                // 114. RowHeight also spaces the rack, so trays and shelves move together.
                stage.trays = [.. round.Trays.ExShuffle().Select((count, i) => MN543_Tray.Add(stage.Node, count, new(RackX, Floor + 120 + (i * RowHeight)), order: 20))];
                stage.eater = stage.Node.Figure(Cast.Bimo, new(BimoX, Floor), 1.4f, order: 10);
                stage.eater.Node.Area(new(520, 760), new(0, 300));
                // Ignores the index it gets: whichever tray is brought lands on the same spot.
                stage.trigger = stage.eater.Node.Add<DropPlace>(static place => place.Spot = static _ => new(0, 90));
                var bubble = Things.SpeechBubble(330, 230);
                stage.countObject = stage.Node.Picture(bubble, new(BimoX - 20, 250), order: 12).Node;
                stage.countObject.Words($"{round.Number}", new(0, 4), 170, Colors.Ink, order: 13);
                stage.clearEffect = stage.Node.Effect(Particles.Clear, at: new(BimoX, 0), order: 90);
            });
    }
}
