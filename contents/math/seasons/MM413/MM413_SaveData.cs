namespace Tovana.Contents.Math.MM413.Scripts;

/// <summary>The garden as the child has left it.</summary>
public sealed class MM413_SaveData
{
    public List<PlantedPlantData> plantedPlantDatas = [];

    /// <summary>What lies in the basket.</summary>
    public List<int> storagedPlantTypes = [];

    public sealed class PlantedPlantData
    {
        public int groundIndex, plantType;
        public float growth;
    }
}
