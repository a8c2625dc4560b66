namespace Tovana.Contents.Math.MM413.Scripts;

/// <summary>The garden as the child has left it.</summary>
public sealed class MM413_SaveData
{
    public List<PlantedPlantData> plantedPlantDatas = [];

    /// <summary>What lies in the basket.</summary>
    public List<int> storagedPlantTypes = [];

    /// <summary>Whether the child has said that it is done: then it knows how a garden is looked after. Older records don't tell.</summary>
    public bool isFinished = true;

    public sealed class PlantedPlantData
    {
        public int groundIndex, plantType;
        public float growth;
    }
}
