using Command = Tovana.Modules.Common.Plavo.Lecture.Coding.EventScript.PlavoEventScript_Stage.ECommandType;

namespace Tovana.Contents.Exp.E1762;

/// <summary>All dives, from the first to the deepest.</summary>
internal static class Dives
{
    public static IReadOnlyList<Dive> All { get; } =
    [
        new("→→*↑→→*↑→→*↑→", "whale shark", Daytime.Day, [Command.Action, Command.Up], E1762_SoundKey.kr_E1762_ppi_34, E1762_SoundKey.kr_E1762_ppi_07),
        new("→→*↓→→*↓→→*↓→", "green whale shark", Daytime.Day, [Command.Action, Command.Down], E1762_SoundKey.kr_E1762_ppi_08, E1762_SoundKey.kr_E1762_ppi_09),
        new("→→*↑↑→→→*↑↑→→→", "grey whale shark", Daytime.Evening, [Command.Action, Command.Up, Command.Up], E1762_SoundKey.kr_E1762_ppi_10, E1762_SoundKey.kr_E1762_ppi_11),
        new("→→*↓↓→→→*↓↓→→→", "young whale shark", Daytime.Night, [Command.Action, Command.Down, Command.Down], E1762_SoundKey.kr_E1762_ppi_14, E1762_SoundKey.kr_E1762_ppi_15),
    ];
}
