namespace Tovana.Contents.Math.MM646.Scripts;

/// <summary>The pencils whose length is typed. Each is drawn once.</summary>
public sealed class MM646_ShareData : ShareData
{
    public List<MM646_MeasurementObject> measurementObjects = [];

    public MM646_MeasurementObject PickRandomMeasurementObject()
    {
        var pencil = measurementObjects.ExPick();
        measurementObjects.Remove(pencil);
        return pencil;
    }
}
