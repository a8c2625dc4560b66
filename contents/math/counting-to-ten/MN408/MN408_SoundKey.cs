namespace Tovana.Contents.Math.MN408.Scripts;

/// <summary>The names under which the lecture's sounds are played.</summary>
public static class MN408_SoundKey
{
    public const string StageClear = nameof(StageClear);
    public const string Drop = nameof(Drop);
    public const string Back = nameof(Back);
    public const string Pop = nameof(Pop);
    public const string Touch = nameof(Touch);
    public const string Hungry = nameof(Hungry);
    public const string OnGlass = nameof(OnGlass);
    public const string Seed = nameof(Seed);
    public const string BGM001 = nameof(BGM001);
    public const string Narration = nameof(Narration);
    public const string Narration1 = nameof(Narration1);
    public const string Narration2 = nameof(Narration2);
    public const string Narration3 = nameof(Narration3);
    public const string Narration4 = nameof(Narration4);
    public const string Narration5 = nameof(Narration5);
    public const string NarrationClear1 = nameof(NarrationClear1);
    public const string NarrationClear2 = nameof(NarrationClear2);
    public const string NarrationClear3 = nameof(NarrationClear3);
    public const string NarrationClear4 = nameof(NarrationClear4);
    public const string NarrationClear5 = nameof(NarrationClear5);
    public const string NarrationBimo = nameof(NarrationBimo);
    public const string NarrationVezo = nameof(NarrationVezo);
    public const string NarrationKomi = nameof(NarrationKomi);
    public const string NarrationZiri = nameof(NarrationZiri);
    public const string NarrationVezez = nameof(NarrationVezez);
    public const string NarrationDozo = nameof(NarrationDozo);
    public const string NarrationZeroDavi = nameof(NarrationZeroDavi);
    public const string BimoClear = nameof(BimoClear);
    public const string BimoFail = nameof(BimoFail);
    public const string BimoEat = nameof(BimoEat);
    public const string VezoClear = nameof(VezoClear);
    public const string VezoFail = nameof(VezoFail);
    public const string VezoEat = nameof(VezoEat);
    public const string KomiClear = nameof(KomiClear);
    public const string KomiFail = nameof(KomiFail);
    public const string KomiEat = nameof(KomiEat);
    public const string ZiriClear = nameof(ZiriClear);
    public const string ZiriFail = nameof(ZiriFail);
    public const string ZiriEat = nameof(ZiriEat);
    public const string VezezClear = nameof(VezezClear);
    public const string VezezFail = nameof(VezezFail);
    public const string VezezEat = nameof(VezezEat);
    public const string DozoClear = nameof(DozoClear);
    public const string DozoFail = nameof(DozoFail);
    public const string DozoEat = nameof(DozoEat);
    public const string ZeroDaviClear = nameof(ZeroDaviClear);
    public const string ZeroDaviFail = nameof(ZeroDaviFail);
    public const string ZeroDaviEat = nameof(ZeroDaviEat);
}
