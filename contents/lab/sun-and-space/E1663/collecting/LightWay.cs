/*
 * Describes the four ways over the lights and lays one of them out on a stage. The scene makes one
 * E1663Game3 for each entry of All and calls Lay, which builds road, cleaner, junk, blocks and
 * guide and hands over the spoken lines. The position in All also decides on the looks, the help
 * and the record.
 */
using Command = Tovana.Modules.Common.Plavo.Lecture.Coding.EventScript.PlavoEventScript_Stage.ECommandType;

namespace Tovana.Contents.Exp.E1663;

/// <summary>One of the four ways of the cleaner, and what it has to do at each piece of junk.</summary>
internal sealed record LightWay(string Way, Command[] Routine, string Task, string Clear)
{
    private const float TileSize = 200, JunkShare = 0.86f;

    /// <summary>
    /// A star is a piece of junk, and the arrows up or down right after it are what the routine
    /// must do there: "*↑↑" needs Action, Up, Up. One routine serves the whole way, so each star in
    /// it needs the same arrows behind it.
    /// </summary>
    public static IReadOnlyList<LightWay> All { get; } =
    [
        new("→→*↑→→→*↑→→", [Command.Action, Command.Up], E1663_SoundKey.Dozo26, E1663_SoundKey.Dozo14),
        new("→→*↓→→*↓→→*↓→", [Command.Action, Command.Down], E1663_SoundKey.Dozo21, E1663_SoundKey.Dozo16),
        new("→→→*↑↑→→→*↑↑→→", [Command.Action, Command.Up, Command.Up], E1663_SoundKey.Dozo13, E1663_SoundKey.Dozo18),
        new("→→*↓↓→→→→*↓↓→→", [Command.Action, Command.Down, Command.Down], E1663_SoundKey.Dozo19, E1663_SoundKey.Dozo22),
    ];

    /// <summary>What shines from far away.</summary>
    private static readonly Picture[] s_lights = [Pictures.Get("full moon"), Pictures.Get("star"), Pictures.Get("star")];

    public void Lay(E1663Game3 stage, ChosenTool chosen)
    {
        // Compares records by value, which works as no two ways are alike. Just number 0 gets the
        // hand and showsAll.
        var number = Array.IndexOf([.. All], this);
        // All ways are one part of the record.
        stage.records = number == All.Count - 1 ? 1 : 0;
        stage.Node.Add<NextMark>();
        Orbit.AddTo(stage.Node);
        stage.isAhead = stage.isLaid = stage.isLoopGrey = true;
        stage.Road(new RoutineWay(Way), static _ => s_light);
        stage.mainObject = CleaningVehicle.Add(stage.Node, chosen, stage.Cell);
        // Steps of three, as no way has more than three pieces: way 0 starts with look 0, way 1
        // with look 3. The remainder keeps the index inside the list.
        stage.Put((i, at) => SpaceTrash.Add(stage.Node, SpaceJunk.All[((number * 3) + i) % SpaceJunk.All.Count], at, stage.Cell * JunkShare));
        // Even ways get moon and stars, odd ones skip the moon. Zip stops when places or lights
        // run out.
        foreach (var (at, light) in stage.FreePlaces().Zip(s_lights[(number % 2)..]))
            stage.Node.Picture(light, at, 60, order: 2).Color = Color.White.WithAlpha(0.55f);
        stage.AddRoutine(ToolLooks.PictureOf(SpaceTool.Net), Routine, offersAll: false, room: 3);
        stage.AddGuide(Cast.Dozo);
        SpaceSuit.PutHelmetOn(stage.guide.figure.Skeleton);
        (stage.task, stage.clear, stage.showsHand, stage.showsAll, stage.chosen) = (Task, Clear, number == 0, number == 0, chosen);
    }

    /// <summary>A lamp that shows the way.</summary>
    private static readonly Picture s_light = Picture.Draw("light on the way", TileSize, TileSize, static p =>
    {
        var tile = Craft.Box(0, 0, TileSize - 16, TileSize - 16, 36);
        p.Fill(tile, Color.Rgb(0x8FE9FF, 0.16f));
        p.Stroke(tile, Color.Rgb(0x8FE9FF, 0.75f), 7);
        p.Fill(Shape.Circle(13), Color.Rgb(0xD8F8FF, 0.8f));
    });
}
