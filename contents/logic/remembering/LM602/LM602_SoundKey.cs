namespace Tovana.Contents.Logic.LM602.Data;

public static partial class LM602_SoundKey
{
    private static readonly string[] s_monsters = [monster_0, monster_1, monster_2, monster_3];

    /// <summary>What is said of the little monster behind a door.</summary>
    public static string monster(int door) => s_monsters[door];
}
