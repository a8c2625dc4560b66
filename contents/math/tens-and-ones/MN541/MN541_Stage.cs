namespace Tovana.Contents.Math.MN541;

/// <summary>Islands up to twenty get their numbers back.</summary>
public sealed class MN541_Stage : LostIslandsStage
{
    public const int CardsInSet = 4;

    /// <summary>In the second row the view comes from so far before the first lost number.</summary>
    private const float LookBack = 2 * IslandRow.Apart, GlideSeconds = 2;

    /// <summary>From this number on the fog hides what comes next.</summary>
    public int foggyFrom;

    /// <summary>The missing numbers whose cards lie there together.</summary>
    public int[][] sets = [];

    private int[] _spare = [];

    protected override (string Place, string Wrong, string Land, string Fog, string Clear) Sounds =>
        (MN541_SoundKey.mn417_touchon_1, MN541_SoundKey.c0162_04_boing, MN541_SoundKey.mn621_move1, MN541_SoundKey.mn642_smog2, MN541_SoundKey.mn407_05_firecrackerbang);

    protected override bool NamesFirst => true;

    protected override float SecondsOfFog => 0.5f;

    protected override string QuestionKey => IsInFog ? MN541_SoundKey.FogTask : MN541_SoundKey.kr_mn541_na2_03;

    protected override string LaterKey => MN541_SoundKey.QuestionMarkFirst;

    protected override string HintKey => MN541_SoundKey.ReadOn;

    protected override (string Story, string Task) Fog => (MN541_SoundKey.kr_mn643_na2_05, MN541_SoundKey.kr_mn643_na2_06);

    protected override string PraiseKey => Index switch { 1 => MN541_SoundKey.kr_mn630_na2_09, 2 => MN541_SoundKey.kr_mm401_na2_04, _ => MN541_SoundKey.kr_mn643_na2_01 };

    protected override bool IsFoggy(int number) => number >= foggyFrom;

    /// <summary>Whatever was brought is gone, and the other cards stay until a new set comes.</summary>
    protected override IEnumerable<int> OthersThan(int right)
    {
        var set = Array.Find(sets, set => set.Contains(right))!;
        if (right == set[0])
            _spare = [.. Game.Random.Shuffle(Enumerable.Range(System.Math.Max(0, right - 4), 9).Except(set).Where(static number => number <= 20)).Take(CardsInSet - set.Length)];
        return [.. set.Where(number => number > right), .. _spare];
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (Index == 1)
            Game.Screen.MainCamera!.Node.Position -= new Vector3(LookBack, 0, 0);
    }

    protected override async Task Introduce()
    {
        if (Index == 1)
            await Game.Screen.MainCamera!.GoTo(new(new(islands[asked[0]].Node.Position.X, 0), Seconds: GlideSeconds)).Finished(Visit);
        if (!IsFirstStage)
            return;
        await ShowRow(MN541_SoundKey.kr_mn643_na2_03, MN541_SoundKey.kr_mn541_na2_02, seconds: 6.6f);
        await Pause(1);
    }
}
