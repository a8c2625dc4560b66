/*
 * Hides all animals when the stage is created, then shows only those in customShareData.found,
 * lets them and vezez greet, says one of two farewells and completes the stage.
 */
namespace Tovana.Contents.Coding.C0364;

/// <summary>All who were found come to say goodbye.</summary>
public sealed class C0364_OutroStage : CustomShareDataStage<C0364_ShareData>
{
    private const float LookSeconds = 1;

    public SkeletonRenderer vezez = null!;
    public IReadOnlyDictionary<EAnimalType, SkeletonRenderer> animalDict = new Dictionary<EAnimalType, SkeletonRenderer>();

    protected override void OnCreate()
    {
        foreach (var animal in animalDict.Values)
            animal.Node.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        foreach (var found in customShareData.found)
        {
            var animal = animalDict[found.AnimalType];
            animal.Node.IsSwitchedOn = true;
            animal.State.Set(0, "greeting", loop: true);
        }
        vezez.State.Set(0, "greeting", loop: true);
        await Pause(LookSeconds);
        // Entries in found are counted, not different animals: with 7 in animalDict, 6 entries
        // choose the first line and 7 the second.
        await Say(customShareData.found.Count < animalDict.Count ? C0364_SoundKey.kr_c0364_po_29 : C0364_SoundKey.kr_c0364_po_30);
        CompleteStage();
    }
}
